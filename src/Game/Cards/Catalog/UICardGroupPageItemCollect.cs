namespace Game.Cards.Catalog;

public class UICardGroupPageItemCollect : TilePage<UICardGroupPageItemVO, UICardGroupPageItem>;
