namespace Game.Inventory.Gifts;

/// <summary>The special gifts, which the home screen claims when their time has come.</summary>
[StartupModel(72)]
public sealed class AnniversaryGiftProxy() : Proxy(NAME)
{
    public const string NAME = "AnniversaryGiftProxy";

    public void ClaimSpecialGifts() => Ask<SpecialGiftsVO>(
        "MailService.claimSpecialGifts", [],
        reply => SendNotification(ApplicationFacade.MODULE_HOME_SEPECIAL_GIFTS, reply, NotificationType.SERVER_RESPONSE));
}
