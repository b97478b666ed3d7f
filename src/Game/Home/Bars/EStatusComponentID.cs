namespace Game.Home.Bars;

/// <summary>What a part of the top status bar shows.</summary>
public enum EStatusComponentID
{
    ESC_DeckRank = 0,
    ESC_HP = 1,
    ESC_ATK = 2,
    ESC_BP = 3,
    ESC_AP = 4,
    ESC_Gold = 5,
    ESC_CardNum = 6,
    ESC_CenterTitle = 7,
    ESC_FriendPoints = 8,
    ESC_InventoryStackNum = 9,
    ESC_Max = 10,
    ESC_SPECIAL = 11,
    ESC_Catalog = 12,
    ESC_CatalogGroup = 13,
}
