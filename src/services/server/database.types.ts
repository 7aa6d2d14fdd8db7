// Written by `npm run database-types` from the migrations.

export type Json =
  string | number | boolean | null | { readonly [key: string]: Json | undefined } | readonly Json[];

export type Database = {
  public: {
    Tables: {
      action_points: {
        Row: { action_type: string; points: number };
        Insert: { action_type: string; points: number };
        Update: { action_type?: string; points?: number };
        Relationships: [];
      };
      artifact_collections: {
        Row: { id: string; slug: string; name_bg: string; bonus_xp: number; sort_order: number };
        Insert: { id?: string; slug: string; name_bg: string; bonus_xp?: number; sort_order: number };
        Update: { id?: string; slug?: string; name_bg?: string; bonus_xp?: number; sort_order?: number };
        Relationships: [];
      };
      artifacts: {
        Row: {
          id: string;
          slug: string;
          name_bg: string;
          rarity: string;
          xp_reward: number | null;
          image_url: string | null;
          collection_slug: string | null;
          collection_piece: number | null;
          is_active: boolean;
          sort_order: number;
        };
        Insert: {
          id?: string;
          slug: string;
          name_bg: string;
          rarity: string;
          xp_reward?: number | null;
          image_url?: string | null;
          collection_slug?: string | null;
          collection_piece?: number | null;
          is_active?: boolean;
          sort_order: number;
        };
        Update: {
          id?: string;
          slug?: string;
          name_bg?: string;
          rarity?: string;
          xp_reward?: number | null;
          image_url?: string | null;
          collection_slug?: string | null;
          collection_piece?: number | null;
          is_active?: boolean;
          sort_order?: number;
        };
        Relationships: [
          {
            foreignKeyName: 'artifacts_collection_slug_fkey';
            columns: ['collection_slug'];
            isOneToOne: false;
            referencedRelation: 'artifact_collections';
            referencedColumns: ['slug'];
          },
        ];
      };
      business_photos: {
        Row: { id: string; business_id: string; photo_url: string; sort_order: number };
        Insert: { id?: string; business_id: string; photo_url: string; sort_order: number };
        Update: { id?: string; business_id?: string; photo_url?: string; sort_order?: number };
        Relationships: [
          {
            foreignKeyName: 'business_photos_business_id_fkey';
            columns: ['business_id'];
            isOneToOne: false;
            referencedRelation: 'businesses';
            referencedColumns: ['id'];
          },
        ];
      };
      business_ratings: {
        Row: { id: string; business_id: string; rating: number; comment: string | null; created_at: string };
        Insert: {
          id?: string;
          business_id: string;
          rating: number;
          comment?: string | null;
          created_at?: string;
        };
        Update: {
          id?: string;
          business_id?: string;
          rating?: number;
          comment?: string | null;
          created_at?: string;
        };
        Relationships: [
          {
            foreignKeyName: 'business_ratings_business_id_fkey';
            columns: ['business_id'];
            isOneToOne: false;
            referencedRelation: 'businesses';
            referencedColumns: ['id'];
          },
        ];
      };
      businesses: {
        Row: {
          id: string;
          owner_id: string;
          name: string;
          type: string;
          city: string;
          address: string;
          description: string | null;
          nto_id: number | null;
          discount_percent: number;
          discount_conditions: string | null;
          website: string | null;
          phone: string | null;
          hero_image_url: string | null;
          is_active: boolean;
          is_verified: boolean;
          opening_hours: Json | null;
          created_at: string;
          updated_at: string;
        };
        Insert: {
          id?: string;
          owner_id: string;
          name: string;
          type: string;
          city: string;
          address: string;
          description?: string | null;
          nto_id?: number | null;
          discount_percent?: number;
          discount_conditions?: string | null;
          website?: string | null;
          phone?: string | null;
          hero_image_url?: string | null;
          is_active?: boolean;
          is_verified?: boolean;
          opening_hours?: Json | null;
          created_at?: string;
          updated_at?: string;
        };
        Update: {
          id?: string;
          owner_id?: string;
          name?: string;
          type?: string;
          city?: string;
          address?: string;
          description?: string | null;
          nto_id?: number | null;
          discount_percent?: number;
          discount_conditions?: string | null;
          website?: string | null;
          phone?: string | null;
          hero_image_url?: string | null;
          is_active?: boolean;
          is_verified?: boolean;
          opening_hours?: Json | null;
          created_at?: string;
          updated_at?: string;
        };
        Relationships: [];
      };
      custom_restaurants: {
        Row: {
          restaurant_id: string;
          nto_id: number | null;
          name: string | null;
          description: string | null;
          phone: string | null;
          hours: string | null;
          address: string | null;
        };
        Insert: {
          restaurant_id: string;
          nto_id?: number | null;
          name?: string | null;
          description?: string | null;
          phone?: string | null;
          hours?: string | null;
          address?: string | null;
        };
        Update: {
          restaurant_id?: string;
          nto_id?: number | null;
          name?: string | null;
          description?: string | null;
          phone?: string | null;
          hours?: string | null;
          address?: string | null;
        };
        Relationships: [];
      };
      global_titles: {
        Row: { id: string; name_bg: string; name_en: string; badges_required: number; sort_order: number };
        Insert: { id: string; name_bg: string; name_en: string; badges_required: number; sort_order: number };
        Update: {
          id?: string;
          name_bg?: string;
          name_en?: string;
          badges_required?: number;
          sort_order?: number;
        };
        Relationships: [];
      };
      hidden_restaurants: {
        Row: { restaurant_id: string };
        Insert: { restaurant_id: string };
        Update: { restaurant_id?: string };
        Relationships: [];
      };
      magic_items: {
        Row: {
          id: string;
          slug: string;
          name_bg: string;
          name_en: string;
          description_bg: string;
          description_en: string;
          lore_bg: string;
          lore_en: string;
          item_type: string;
          rarity: string;
          power_bg: string;
          power_en: string;
          image_url: string | null;
          related_hero_slug: string | null;
          related_creature_slug: string | null;
          sort_order: number;
          is_active: boolean;
          created_at: string;
        };
        Insert: {
          id?: string;
          slug: string;
          name_bg?: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          lore_bg?: string;
          lore_en?: string;
          item_type?: string;
          rarity?: string;
          power_bg?: string;
          power_en?: string;
          image_url?: string | null;
          related_hero_slug?: string | null;
          related_creature_slug?: string | null;
          sort_order?: number;
          is_active?: boolean;
          created_at?: string;
        };
        Update: {
          id?: string;
          slug?: string;
          name_bg?: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          lore_bg?: string;
          lore_en?: string;
          item_type?: string;
          rarity?: string;
          power_bg?: string;
          power_en?: string;
          image_url?: string | null;
          related_hero_slug?: string | null;
          related_creature_slug?: string | null;
          sort_order?: number;
          is_active?: boolean;
          created_at?: string;
        };
        Relationships: [];
      };
      mystical_places: {
        Row: {
          id: string;
          slug: string;
          name_bg: string;
          name_en: string;
          description_bg: string;
          description_en: string;
          legend_bg: string;
          legend_en: string;
          history_bg: string;
          history_en: string;
          latitude: number | null;
          longitude: number | null;
          nto_id: number | null;
          hero_slug: string;
          creature_slug: string;
          magic_item_slug: string | null;
          image_url: string | null;
          gallery: string[];
          audio_url_bg: string | null;
          fun_fact_bg: string;
          folk_tale_bg: string;
          beliefs_bg: string;
          related_places: string[];
          rarity: string;
          region: string;
          sort_order: number;
          is_active: boolean;
          created_at: string;
        };
        Insert: {
          id?: string;
          slug: string;
          name_bg?: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          legend_bg?: string;
          legend_en?: string;
          history_bg?: string;
          history_en?: string;
          latitude?: number | null;
          longitude?: number | null;
          nto_id?: number | null;
          hero_slug?: string;
          creature_slug?: string;
          magic_item_slug?: string | null;
          image_url?: string | null;
          gallery?: readonly string[];
          audio_url_bg?: string | null;
          fun_fact_bg?: string;
          folk_tale_bg?: string;
          beliefs_bg?: string;
          related_places?: readonly string[];
          rarity?: string;
          region?: string;
          sort_order?: number;
          is_active?: boolean;
          created_at?: string;
        };
        Update: {
          id?: string;
          slug?: string;
          name_bg?: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          legend_bg?: string;
          legend_en?: string;
          history_bg?: string;
          history_en?: string;
          latitude?: number | null;
          longitude?: number | null;
          nto_id?: number | null;
          hero_slug?: string;
          creature_slug?: string;
          magic_item_slug?: string | null;
          image_url?: string | null;
          gallery?: readonly string[];
          audio_url_bg?: string | null;
          fun_fact_bg?: string;
          folk_tale_bg?: string;
          beliefs_bg?: string;
          related_places?: readonly string[];
          rarity?: string;
          region?: string;
          sort_order?: number;
          is_active?: boolean;
          created_at?: string;
        };
        Relationships: [];
      };
      myth_creatures: {
        Row: {
          id: string;
          slug: string;
          name_bg: string;
          name_en: string;
          description_bg: string;
          description_en: string;
          lore_bg: string;
          lore_en: string;
          old_tale_bg: string | null;
          creature_type: string;
          rarity: string;
          power_level: number;
          weakness_bg: string;
          weakness_en: string | null;
          image_url: string | null;
          related_place_slugs: string[];
          sort_order: number;
          is_active: boolean;
          created_at: string;
        };
        Insert: {
          id?: string;
          slug: string;
          name_bg?: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          lore_bg?: string;
          lore_en?: string;
          old_tale_bg?: string | null;
          creature_type?: string;
          rarity?: string;
          power_level?: number;
          weakness_bg?: string;
          weakness_en?: string | null;
          image_url?: string | null;
          related_place_slugs?: readonly string[];
          sort_order?: number;
          is_active?: boolean;
          created_at?: string;
        };
        Update: {
          id?: string;
          slug?: string;
          name_bg?: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          lore_bg?: string;
          lore_en?: string;
          old_tale_bg?: string | null;
          creature_type?: string;
          rarity?: string;
          power_level?: number;
          weakness_bg?: string;
          weakness_en?: string | null;
          image_url?: string | null;
          related_place_slugs?: readonly string[];
          sort_order?: number;
          is_active?: boolean;
          created_at?: string;
        };
        Relationships: [];
      };
      nto_ratings: {
        Row: { nto_id: number; user_id: string; rating: number; comment: string | null; updated_at: string };
        Insert: {
          nto_id: number;
          user_id: string;
          rating: number;
          comment?: string | null;
          updated_at?: string;
        };
        Update: {
          nto_id?: number;
          user_id?: string;
          rating?: number;
          comment?: string | null;
          updated_at?: string;
        };
        Relationships: [
          {
            foreignKeyName: 'nto_ratings_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      place_achievements: {
        Row: {
          id: string;
          place_id: string;
          tier: number;
          name_bg: string;
          name_en: string;
          description_bg: string;
          description_en: string;
          icon_name: string;
          medal: string;
          points_required: number;
          points_max: number;
          requirements_bg: string[];
          requirements_en: string[];
          xp_reward: number;
          sort_order: number;
          created_at: string;
        };
        Insert: {
          id?: string;
          place_id: string;
          tier: number;
          name_bg: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          icon_name: string;
          medal: string;
          points_required: number;
          points_max: number;
          requirements_bg?: readonly string[];
          requirements_en?: readonly string[];
          xp_reward: number;
          sort_order: number;
          created_at?: string;
        };
        Update: {
          id?: string;
          place_id?: string;
          tier?: number;
          name_bg?: string;
          name_en?: string;
          description_bg?: string;
          description_en?: string;
          icon_name?: string;
          medal?: string;
          points_required?: number;
          points_max?: number;
          requirements_bg?: readonly string[];
          requirements_en?: readonly string[];
          xp_reward?: number;
          sort_order?: number;
          created_at?: string;
        };
        Relationships: [];
      };
      place_ratings: {
        Row: {
          place_id: string;
          user_id: string;
          rating: number;
          comment: string | null;
          updated_at: string;
        };
        Insert: {
          place_id: string;
          user_id: string;
          rating: number;
          comment?: string | null;
          updated_at?: string;
        };
        Update: {
          place_id?: string;
          user_id?: string;
          rating?: number;
          comment?: string | null;
          updated_at?: string;
        };
        Relationships: [
          {
            foreignKeyName: 'place_ratings_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      point_transfers: {
        Row: {
          id: string;
          sender_id: string | null;
          receiver_id: string | null;
          amount: number;
          message: string | null;
          created_at: string;
        };
        Insert: {
          id?: string;
          sender_id?: string | null;
          receiver_id?: string | null;
          amount: number;
          message?: string | null;
          created_at?: string;
        };
        Update: {
          id?: string;
          sender_id?: string | null;
          receiver_id?: string | null;
          amount?: number;
          message?: string | null;
          created_at?: string;
        };
        Relationships: [
          {
            foreignKeyName: 'point_transfers_receiver_id_fkey';
            columns: ['receiver_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'point_transfers_sender_id_fkey';
            columns: ['sender_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      restaurant_ratings: {
        Row: { restaurant_slug: string; user_id: string; rating: number; updated_at: string };
        Insert: { restaurant_slug: string; user_id: string; rating: number; updated_at?: string };
        Update: { restaurant_slug?: string; user_id?: string; rating?: number; updated_at?: string };
        Relationships: [
          {
            foreignKeyName: 'restaurant_ratings_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      shared_posts: {
        Row: {
          id: string;
          user_id: string;
          site_id: number;
          message: string;
          image_url: string | null;
          post_id: string | null;
          photo_id: string | null;
          created_at: string;
        };
        Insert: {
          id?: string;
          user_id: string;
          site_id: number;
          message: string;
          image_url?: string | null;
          post_id?: string | null;
          photo_id?: string | null;
          created_at?: string;
        };
        Update: {
          id?: string;
          user_id?: string;
          site_id?: number;
          message?: string;
          image_url?: string | null;
          post_id?: string | null;
          photo_id?: string | null;
          created_at?: string;
        };
        Relationships: [
          {
            foreignKeyName: 'shared_posts_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      synced_state: {
        Row: { user_id: string; items: Json };
        Insert: { user_id: string; items?: Json };
        Update: { user_id?: string; items?: Json };
        Relationships: [
          {
            foreignKeyName: 'synced_state_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      user_artifacts: {
        Row: { user_id: string; artifact_id: string; found_at: string };
        Insert: { user_id: string; artifact_id: string; found_at?: string };
        Update: { user_id?: string; artifact_id?: string; found_at?: string };
        Relationships: [
          {
            foreignKeyName: 'user_artifacts_artifact_id_fkey';
            columns: ['artifact_id'];
            isOneToOne: false;
            referencedRelation: 'artifacts';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'user_artifacts_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      user_collections: {
        Row: { user_id: string; collection_id: string; completed_at: string };
        Insert: { user_id: string; collection_id: string; completed_at?: string };
        Update: { user_id?: string; collection_id?: string; completed_at?: string };
        Relationships: [
          {
            foreignKeyName: 'user_collections_collection_id_fkey';
            columns: ['collection_id'];
            isOneToOne: false;
            referencedRelation: 'artifact_collections';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'user_collections_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      user_myth_progress: {
        Row: {
          id: string;
          user_id: string;
          creatures_discovered: string[];
          items_discovered: string[];
          places_visited: string[];
          legends_read: string[];
          total_myth_points: number;
          updated_at: string;
        };
        Insert: {
          id?: string;
          user_id: string;
          creatures_discovered?: readonly string[];
          items_discovered?: readonly string[];
          places_visited?: readonly string[];
          legends_read?: readonly string[];
          total_myth_points?: number;
          updated_at?: string;
        };
        Update: {
          id?: string;
          user_id?: string;
          creatures_discovered?: readonly string[];
          items_discovered?: readonly string[];
          places_visited?: readonly string[];
          legends_read?: readonly string[];
          total_myth_points?: number;
          updated_at?: string;
        };
        Relationships: [
          {
            foreignKeyName: 'user_myth_progress_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      user_place_achievements: {
        Row: { user_id: string; achievement_id: string; earned_at: string };
        Insert: { user_id: string; achievement_id: string; earned_at?: string };
        Update: { user_id?: string; achievement_id?: string; earned_at?: string };
        Relationships: [
          {
            foreignKeyName: 'user_place_achievements_achievement_id_fkey';
            columns: ['achievement_id'];
            isOneToOne: false;
            referencedRelation: 'place_achievements';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'user_place_achievements_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      user_place_progress: {
        Row: { user_id: string; place_id: string; current_tier: number; total_points: number };
        Insert: { user_id: string; place_id: string; current_tier?: number; total_points?: number };
        Update: { user_id?: string; place_id?: string; current_tier?: number; total_points?: number };
        Relationships: [
          {
            foreignKeyName: 'user_place_progress_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'users';
            referencedColumns: ['id'];
          },
        ];
      };
      users: {
        Row: {
          id: string;
          email: string;
          display_name: string;
          avatar_url: string | null;
          xp: number;
          shop_spent_points: number;
          level: number;
          total_visits: number;
          visited_nto_ids: number[];
          claimed_group_bonuses: string[];
          points_received: number;
          points_sent: number;
          push_token: string | null;
          shop_purchased_cards: string[];
          shop_purchased_stamps: number[];
          shop_monthly_stamps: Json | null;
          shop_owned_rewards: string[];
          shop_reward_spent: number;
        };
        Insert: {
          id: string;
          email?: string;
          display_name?: string;
          avatar_url?: string | null;
          xp?: number;
          shop_spent_points?: number;
          level?: number;
          total_visits?: number;
          visited_nto_ids?: readonly number[];
          claimed_group_bonuses?: readonly string[];
          points_received?: number;
          points_sent?: number;
          push_token?: string | null;
          shop_purchased_cards?: readonly string[];
          shop_purchased_stamps?: readonly number[];
          shop_monthly_stamps?: Json | null;
          shop_owned_rewards?: readonly string[];
          shop_reward_spent?: number;
        };
        Update: {
          id?: string;
          email?: string;
          display_name?: string;
          avatar_url?: string | null;
          xp?: number;
          shop_spent_points?: number;
          level?: number;
          total_visits?: number;
          visited_nto_ids?: readonly number[];
          claimed_group_bonuses?: readonly string[];
          points_received?: number;
          points_sent?: number;
          push_token?: string | null;
          shop_purchased_cards?: readonly string[];
          shop_purchased_stamps?: readonly number[];
          shop_monthly_stamps?: Json | null;
          shop_owned_rewards?: readonly string[];
          shop_reward_spent?: number;
        };
        Relationships: [];
      };
    };
    Views: {
      place_rating_summary: {
        Row: { place_id: string | null; avg_rating: number | null; total_ratings: number | null };

        Relationships: [];
      };
      players: {
        Row: {
          id: string | null;
          display_name: string | null;
          avatar_url: string | null;
          xp: number | null;
          level: number | null;
          total_visits: number | null;
        };

        Relationships: [];
      };
    };
    Functions: {
      allow_call: {
        Args: { p_caller: string; p_function: string; p_limit: number; p_minutes: number };
        Returns: boolean;
      };
      delete_account: { Args: Record<never, never>; Returns: undefined };
      discover_myth_entity: {
        Args: { p_user_id: string; p_entity_type: string; p_entity_slug: string; p_points?: number };
        Returns: Json;
      };
      find_players: {
        Args: { p_name: string };
        Returns: { id: string; display_name: string; avatar_url: string; level: number }[];
      };
      get_business_avg_rating: {
        Args: { p_business_id: string };
        Returns: { avg_rating: number; rating_count: number }[];
      };
      is_own_picture: { Args: { p_name: string }; Returns: boolean };
      join_progress: {
        Args: {
          p_user_id: string;
          p_xp: number;
          p_visited: readonly number[];
          p_claimed: readonly string[];
          p_credits: Json;
          p_list_paid?: boolean;
        };
        Returns: Json;
      };
      join_synced_state: { Args: { p_user_id: string; p_items: Json }; Returns: undefined };
      own_files: { Args: Record<never, never>; Returns: { bucket: string; name: string }[] };
      perform_checkin: {
        Args: {
          p_user_id: string;
          p_place_id: string;
          p_user_lat: number;
          p_user_lng: number;
          p_credit_id?: string;
        };
        Returns: Json;
      };
      player_rank: { Args: { p_user_id: string }; Returns: number };
      record_place_action: {
        Args: { p_user_id: string; p_place_id: string; p_action_type: string };
        Returns: Json;
      };
      transfer_points: {
        Args: {
          p_sender_id: string;
          p_receiver_id: string;
          p_amount: number;
          p_message?: string;
          p_id?: string;
        };
        Returns: Json;
      };
      try_unlock_artifact: {
        Args: { p_user_id: string; p_place_id: string; p_action_type: string };
        Returns: Json;
      };
    };
    Enums: Record<never, never>;
    CompositeTypes: Record<never, never>;
  };
};
