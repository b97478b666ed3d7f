namespace Game.Data;

/// <summary>Icons, names and descriptions of everything that a reward or a shop can give.</summary>
public static class ResourcePathConfig
{
    /// <summary>From this id on, pictures are downloaded.</summary>
    public const int ITEM_ID_MIN_OTA_TEX = 10000;

    public const int ITEM_ID_MIN_EQUIPMENT = 18001;
    public const int ITEM_ID_MAX_EQUIPMENT = 20000;

    /// <summary>By <see cref="PLAYER_SUBTYPE"/>, for rewards. <see cref="Currency"/> says what stands beside prices.</summary>
    private static readonly Dictionary<int, VItemConfig> VItemsConfig = new()
    {
        [1] = new VItemConfig("vitem.name_3.sub_1", "chrome_ap_icon"),
        [2] = new VItemConfig("vitem.name_3.sub_2", "chrome_bp_icon"),
        [3] = new VItemConfig("vitem.name_3.sub_3", "common_icon_exp"),
        [4] = new VItemConfig("vitem.name_3.sub_4", "common_icon_gold_b"),
        [5] = new VItemConfig("vitem.name_3.sub_5", "common_icon_fp"),
        [6] = new VItemConfig("vitem.name_3.sub_6", "common_icon_greengems"),
        [7] = new VItemConfig("vitem.name_3.sub_7", "common_sprite_level_up"),
        [8] = new VItemConfig("vitem.name_3.sub_8", "common_sprite_level_up"),
        [9] = new VItemConfig("vitem.name_3.sub_9", "common_sprite_level_up"),
        [10] = new VItemConfig("vitem.name_3.sub_10", "common_icon_worldgems"),
        [21] = new VItemConfig("vitem.name_3.sub_21", "castle_pvp_point"),
    };

    public static bool IsOTAItem(int Id) => Id >= ITEM_ID_MIN_OTA_TEX;

    public static bool IsEquipment(int type, int Id) =>
        type == GDS_TYPE.T_ITEM && Id is >= ITEM_ID_MIN_EQUIPMENT and <= ITEM_ID_MAX_EQUIPMENT;

    public static VItemConfig? GetVItemConfig(int vId) => VItemsConfig.GetValueOrDefault(vId);

    /// <summary>The path of a built-in icon, or the name of a downloaded one.</summary>
    public static string GetItemIcon(int id)
    {
        string? special = CommonProxyProvider.ItemProxy?.FindItem(id)?.imageName;
        if (IsOTAItem(id))
            return string.IsNullOrEmpty(special) ? $"item_{id}" : special;

        return string.IsNullOrEmpty(special) ? $"Item/{id}" : $"Item/{special}";
    }

    /// <summary>Tells what to show for a thing. What its type has no rule for stays as the caller passed it.</summary>
    public static void ItemPathConfig(int type, int id, ref string name, ref string desc, ref string fix_icon)
    {
        switch (type)
        {
            case GDS_TYPE.T_ITEM or GDS_TYPE.T_EQUIPMENT:
                fix_icon = GetItemIcon(id);
                name = Names.OfItem(id);
                desc = DataStr.getString($"item.desc.{id}");
                if (DataStr.IsMissing(desc))
                    desc = name;
                break;

            case GDS_TYPE.T_CARD:
                fix_icon = $"Cards/126_126/{id}";
                break;

            case var _ when IsOTAItem(id):
                fix_icon = $"vitem_{type}_{id}";
                break;

            default:
                fix_icon = $"VItem/{type}/{id}";
                name = DataStr.getString($"vitem.name_{type}.sub_{id}");
                desc = DataStr.getString($"vitem.desc_{type}.sub_{id}");
                break;
        }
    }
}
