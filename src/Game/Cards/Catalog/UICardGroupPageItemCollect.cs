namespace Game.Cards.Catalog;

/// <summary>A page of card groups.</summary>
public class UICardGroupPageItemCollect : TilePage<UICardGroupPageItemVO, UICardGroupPageItem>;
