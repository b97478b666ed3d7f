namespace Game.GuildWar.Classes;

/// <summary>Asks for the player's classes, switches between them and starts the upgrades of talents.</summary>
[StartupModel(52)]
public class ClassesProxy() : BaseProxy(NAME)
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
        Dictionary<string, string?> form = GenDic("UserClassService.getClassInfo");
        if (refreshBackend)
            form["ignoreRetry"] = "true";
        Post<ClassInfo>(form, reply =>
        {
            if (!refreshBackend)
                OnGetClassInfo(reply, isInit: true);
        });
    }

    /// <summary>The player goes on looking at the same class.</summary>
    public void LoadAgain() => Post<ClassInfo>(GenDic("UserClassService.getClassInfo"), OnUpdateClassInfo);

    public void SwitchClass(int targetClassId) => Post<ClassInfo>(FormFor("UserClassService.switchToClass", targetClassId), OnUpdateClassInfo);

    public void GetSimpleClassInfo() =>
        Post<SimpleClassVO>(GenDic("UserClassService.getCurrentClass"), reply => SendNotification(ApplicationFacade.MODULE_SWITCH_CLASS, reply));

    public void SwitchSimpleClass(int targetClassId) => Post<SimpleClassVO>(
        FormFor("UserClassService.setCurrentClass", targetClassId), reply => SendNotification(ApplicationFacade.MODULE_SWITCH_CLASS_FINISH, reply));

    public void UpgradeSharedTalent(int classId, int talentId) => UpgradeTalent(classId, talentId, isPrivate: false, isCombat: false);

    public void UpgradePrivateTalent(int classId, int talentId, bool isCombat) => UpgradeTalent(classId, talentId, isPrivate: true, isCombat);

    public void UpgradeTalent(int classId, int talentId, bool isPrivate, bool isCombat)
    {
        string action = !isPrivate ? "UserClassService.upgradeSharedTalent"
            : isCombat ? "UserClassService.upgradeCombatTalent"
            : "UserClassService.upgradeClassTalent";
        Dictionary<string, string?> form = FormFor(action, classId);
        form["talentId"] = Utils.IntToString(talentId);
        Post<ClassInfo>(form, OnUpdateClassInfo);
    }

    private Dictionary<string, string?> FormFor(string action, int classId)
    {
        Dictionary<string, string?> form = GenDic(action);
        form["classId"] = Utils.IntToString(classId);
        return form;
    }

    private void OnUpdateClassInfo(ClassInfo info)
    {
        clickClass = -1;
        OnGetClassInfo(info, isInit: false);
    }

    private void OnGetClassInfo(ClassInfo info, bool isInit)
    {
        classInfo = info;
        info.FixData();
        info.clickClass = info.selectedClass - 1;
        info.isInit = isInit;
        SendNotification(ApplicationFacade.CLASS_INFO_OK, info);
    }
}
