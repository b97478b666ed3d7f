namespace Game.Upgrades;

// Cards that grow by feeding on others.
public partial class MergeProxy
{
    /// <summary>Asks for the cards that can be enhanced; the screen opens with the answer.</summary>
    public void GetEnhanceCards() => DServerConnection.instance.Post<BaseVO>(
        RequestConsts.Gateway, new() { ["action"] = "CardService.getCardsEnhance" },
        reply => SideBarClickCommand.Open(ApplicationFacade.GET_ENHANCE_CARD_REPLY, reply));
}
