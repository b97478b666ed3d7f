namespace Game.Assets.Pools;

/// <summary>The pools that keep downloaded pictures.</summary>
public enum AssetPoolId
{
    DEFAULT = 0,
    SWAP = 1,
    CARD_126 = 2,
    CARD_195 = 3,
    CARD_640 = 4,
    BG_QUEST = 5,
    CREST_STYLE = 6,
    CREST_EMBLEM = 7,
    SMALL_CREST = 8,
    SKILL_COMBO = 9,
    ACHIEVEMENT_ICON = 10,
    EVENT_CENTER = 11,
    GVG_BUILDING = 12,
    GVG_BUILDING_SKILL = 13,
    GVG_OTHERS = 14,
    SHOP = 15,
    EQUIPMENT = 16,
    FLAG = 17,
    BOSS = 18,
    MAXID = 19,
}
