namespace Game.Login.Seasons;

[StartupModel(74)]
public sealed class MigrationProxy() : Proxy(MigrationMediator.MODULE)
{
    public MigrationVO MigrationVO { get; private set; } = new();

    public void GetInfo() => Ask<MigrationVO>("MigrationService.getInfo", [], reply =>
    {
        MigrationVO = reply;
        SendNotification(MigrationMediator.ENTER, reply, NotificationType.SERVER_RESPONSE);
    });

    /// <param name="saveList">The cards to keep, for a fresh start only.</param>
    public void Apply(MigrationItemVO offer, int[]? saveList = null)
    {
        var form = About(offer);
        if (saveList != null)
            form["saveList"] = Json.Write(saveList);
        Ask<BaseVO>("MigrationService.apply", form, _ =>
        {
            ConfirmationExtension.Tell("teamLeague.button.enrolled");
            SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
        });
    }

    public void Delete(MigrationItemVO offer) => Ask<BaseVO>("MigrationService.delete", About(offer), _ =>
    {
        offer.applied = 0;
        SendNotification(MigrationMediator.REFRESH, offer);
    });

    private static Dictionary<string, string?> About(MigrationItemVO offer) => new() { ["target"] = Utils.IntToString(offer.target) };
}
