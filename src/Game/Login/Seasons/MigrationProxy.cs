namespace Game.Login.Seasons;

[StartupModel(74)]
public class MigrationProxy() : BaseProxy(MigrationMediator.MODULE)
{
    public MigrationVO MigrationVO { get; private set; } = new();

    public void GetInfo() => Post<MigrationVO>(GenDic("MigrationService.getInfo", RequestConsts.Gateway), reply =>
    {
        MigrationVO = reply;
        SendNotification(MigrationMediator.ENTER, reply, MigrationMediator.Answer);
    });

    /// <param name="saveList">The cards to keep, for a fresh start only.</param>
    public void Apply(MigrationItemVO offer, int[]? saveList = null)
    {
        Dictionary<string, string?> form = About(offer, "MigrationService.apply");
        if (saveList != null)
            form["saveList"] = Json.Write(saveList);
        Post<BaseVO>(form, _ =>
        {
            ConfirmationExtension.Tell("teamLeague.button.enrolled");
            SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
        });
    }

    public void Delete(MigrationItemVO offer) => Post<BaseVO>(About(offer, "MigrationService.delete"), _ =>
    {
        offer.applied = 0;
        SendNotification(MigrationMediator.REFRESH, offer);
    });

    private Dictionary<string, string?> About(MigrationItemVO offer, string action)
    {
        Dictionary<string, string?> form = GenDic(action, RequestConsts.Gateway);
        form["target"] = Utils.IntToString(offer.target);
        return form;
    }
}
