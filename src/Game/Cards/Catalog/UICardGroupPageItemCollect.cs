namespace Game.Cards.Catalog;

public sealed class UICardGroupPageItemCollect : TilePage<UICardGroupPageItemVO, UICardGroupPageItem>;
