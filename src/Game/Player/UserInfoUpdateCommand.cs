namespace Game.Player;

/// <summary>Takes in the player's record, which any reply may bring. All who listen to it find it in the model already.</summary>
[CommandFor(12, ApplicationFacade.USER_INFO_UPDATE)]
public sealed class UserInfoUpdateCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is not PlayerInfo player)
            return;
        ProxyManager.GetProxy<FTEProxy>()?.UpdateActive(player.fte, player.fteEx);
        FTEProxy.AgreeOnClan(player);
        if (PlayerInfoProxy.Instance is { } proxy)
            proxy.data = player;
        if (player.levelup != null)
            SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.Reach_Level);
    }
}
