namespace Game.GuildWar.Results;

/// <summary>The player against an enemy or a building, the damage, the guilds' scores and what the class has learnt.</summary>
[StartupView(101, ApplicationFacade.MODULE_GVG_ATTACK_RESULT, KeepsDepth = true)]
public sealed class GVGAttackResultView : Component
{
    public ViewObject victoryResult = null!;
    public ViewObject defeatedResult = null!;
    public AttackResultSide ownPlayer = null!;
    public AttackResultSide enemyPlayer = null!;
    public ViewObject enemyBuilding = null!;
    public GvGBuilding gvgBuilding = null!;
    public Label enemyBuildingName = null!;

    public Label damageDealt = null!;
    public Label damageReceive = null!;
    public Label lastHit = null!;
    public Label guildScore = null!;
    public Label enemyGuildScore = null!;

    public OTA_Texture ownClassIcon = null!;
    public Label ownClassName = null!;
    public ClassLevelBar classBar = null!;

    public event Action? Closed;

    public bool IsBuildingAttackResult { get; private set; }

    public void SetContent(GVGBattleInfoVO attack, bool isPlayerResult)
    {
        if (attack.attackResult is not { } result)
            return;
        IsBuildingAttackResult = !isPlayerResult;
        (victoryResult.Active, defeatedResult.Active) = (result.win, !result.win);
        ownPlayer.SetContent(result.ownName, result.ownCardID, result.ownDeckRank, result.ownClass, result.ownDead, hasLost: !result.win);
        enemyPlayer.SetActive(isPlayerResult);
        enemyBuilding.Active = !isPlayerResult;
        if (isPlayerResult)
        {
            enemyPlayer.SetContent(
                result.enemyName, result.enemyCardID, result.enemyDeckRank, result.enemyClass, result.enemyDead, hasLost: result.win);
        }
        else
        {
            gvgBuilding.SetContentInNoGround(attack.buildInfo);
            enemyBuildingName.Text = BuildingTexts.NameOf(attack.buildInfo?.type ?? 0);
        }

        (damageDealt.Text, damageReceive.Text, lastHit.Text) = (result.damageDealt ?? "", result.damageReceive ?? "", result.lastHit ?? "");
        guildScore.Text = Utils.IntToString(result.GuildScore.ElementAtOrDefault(0));
        enemyGuildScore.Text = Utils.IntToString(result.GuildScore.ElementAtOrDefault(1));
        ownClassName.Text = DataStr.getString("classes.name" + Utils.IntToString(result.ownClass));
        ownClassIcon.SetMiscRes(ClassesMediator.GetBigClassSpriteName(result.ownClass), poolID: AssetPoolId.GVG_OTHERS);
        classBar.SetLvData(result.oldLevel, result.oldLevelExp, result.addExp);
    }

    private void Close() => Closed?.Invoke();

    private void StopAni() => classBar.StopClassLevelAni();
}
