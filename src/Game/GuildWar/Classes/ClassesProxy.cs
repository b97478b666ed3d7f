namespace Game.GuildWar.Classes;

/// <summary>Asks for the player's classes, switches between them and starts the upgrades of talents.</summary>
[StartupModel(52)]
public sealed class ClassesProxy() : Proxy(NAME)
{
    public const string NAME = "ClassesProxy";

    /// <summary>The last full reply. The class screen counts its running upgrades down in place.</summary>
    public ClassInfo? classInfo { get; private set; }

    /// <summary>The place in a list of classes that led to the class screen, or -1.</summary>
    public int clickClass { get; private set; } = -1;

    /// <param name="refreshBackend">Only lets the server take note of a finished upgrade; nobody waits for the answer.</param>
    public void GetClassInfo(int clickClassId, bool refreshBackend = false)
    {
        clickClass = clickClassId;
        Ask<ClassInfo>("UserClassService.getClassInfo", [], inBackground: refreshBackend, answered: reply =>
        {
            if (!refreshBackend)
                OnGetClassInfo(reply, isInit: true);
        });
    }

    /// <summary>The player goes on looking at the same class.</summary>
    public void LoadAgain() => Ask<ClassInfo>("UserClassService.getClassInfo", [], OnUpdateClassInfo);

    public void SwitchClass(int targetClassId) => Ask<ClassInfo>("UserClassService.switchToClass", Of(targetClassId), OnUpdateClassInfo);

    public void GetSimpleClassInfo() =>
        Ask<SimpleClassVO>("UserClassService.getCurrentClass", [], reply => SendNotification(ApplicationFacade.MODULE_SWITCH_CLASS, reply));

    public void SwitchSimpleClass(int targetClassId) => Ask<SimpleClassVO>(
        "UserClassService.setCurrentClass", Of(targetClassId), reply => SendNotification(ApplicationFacade.MODULE_SWITCH_CLASS_FINISH, reply));

    public void UpgradeSharedTalent(int classId, int talentId) => UpgradeTalent(classId, talentId, isPrivate: false, isCombat: false);

    public void UpgradePrivateTalent(int classId, int talentId, bool isCombat) => UpgradeTalent(classId, talentId, isPrivate: true, isCombat);

    public void UpgradeTalent(int classId, int talentId, bool isPrivate, bool isCombat)
    {
        string action = !isPrivate ? "UserClassService.upgradeSharedTalent"
            : isCombat ? "UserClassService.upgradeCombatTalent"
            : "UserClassService.upgradeClassTalent";
        Ask<ClassInfo>(action, new(Of(classId)) { ["talentId"] = Utils.IntToString(talentId) }, OnUpdateClassInfo);
    }

    private static Dictionary<string, string?> Of(int classId) => new() { ["classId"] = Utils.IntToString(classId) };

    private void OnUpdateClassInfo(ClassInfo info)
    {
        clickClass = -1;
        OnGetClassInfo(info, isInit: false);
    }

    private void OnGetClassInfo(ClassInfo info, bool isInit)
    {
        classInfo = info;
        info.FixData();
        info.clickClass = (clickClass < 0 ? info.selectedClass : ClassesMediator.GetClassIndex(clickClass + 1)) - 1;
        info.isInit = isInit;
        SendNotification(ApplicationFacade.CLASS_INFO_OK, info);
    }
}
