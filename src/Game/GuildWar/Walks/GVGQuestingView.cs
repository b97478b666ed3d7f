namespace Game.GuildWar.Walks;

/// <summary>The way through a rival's building, with the player's supplies and feats.</summary>
[StartupView(124, ApplicationFacade.MODULE_GVG_QUEST, KeepsDepth = true)]
public sealed class GVGQuestingView : WalkView
{
    public Label questName = null!;
    public Label progress = null!;

    /// <summary>The supplies that a step takes.</summary>
    public Label stepCost = null!;

    public Label level = null!;
    public Label matrialNum = null!;
    public Label medaNum = null!;
    public Slider questProgress = null!;

    /// <summary>The supplies.</summary>
    public Slider expBar = null!;

    private GvGQuestEnterVO mEnterData = new();

    public void SetContent(GvGQuestEnterVO entry, GvGBuildingVO building)
    {
        mEnterData = entry;
        if (entry.logicCode is ELogicCode.CITY_EVENT_END_ERROR or ELogicCode.CITY_EVENT_HIDE_ERROR)
            CityEventCityDetailsView.ShowTimeOutAlert(hideTimeOut: entry.logicCode == ELogicCode.CITY_EVENT_HIDE_ERROR, bIsInMapArea: false);
        if (entry.logicCode != 0)
            return;

        questName.Text = building.name;
        stepCost.Text = "-" + Utils.IntToString(entry.costMaterial);
        ShowProgress(0);
        RefreshFeat(entry.gotFeat);
        RefreshMaterial(entry.material);
        level.Text = Utils.IntToString(PlayerInfoProxy.GetPlayerInfo()?.level ?? 0);
    }

    /// <summary>The walk ends with the stride that is under way, and its feats are shown next.</summary>
    public void SetContent(GvGQuestMoveVO step)
    {
        StopShake();
        if (step.dropFeat < 1)
            return;

        drops.Add(new Gain("[FFFFFF]" + Gain.Plus(step.dropFeat))
        {
            Sprite = "common_icon_feat",
            Offset = new Vector2(-150, 0),
            Target = "anim_target_gold",
            AppearSound = SoundName.ON_QUEST_APPEAR_EXPERIENCE,
            LandingSound = SoundName.ON_QUEST_EXPERIENCE,
            Landed = () =>
            {
                RefreshMaterial(step.userGuildInfo.gvgMaterials);
                RefreshFeat(step.userGuildInfo.gvgGotFeat);
            },
        });
    }

    public void SetDelayInfo(GvGQuestMoveVO step, int totalSteps)
    {
        if (step.userGuildInfo.gvgStepInfo >= 0)
            ShowProgress(Share(step.userGuildInfo.gvgStepInfo, totalSteps));
    }

    public void RefreshMaterial(int material)
    {
        matrialNum.Text = Utils.IntToString(material);
        expBar.Value = Share(material, mEnterData.fullMaterials);
    }

    public void RefreshFeat(int feats) => medaNum.Text = Utils.IntToString(feats);

    /// <summary>Only the versus screen says who the defender is.</summary>
    public void ShowDefender()
    {
        ShowBossAppear(null);
        aniBossAppear.figure.SetActive(true);
        aniBossAppear.figure.SetMiscRes("leaguewar_defender", needActive: true);
        aniBossAppear.bossName.Text = DataStr.getString("leaguewar.walk.defender");
    }

    protected override void Disabled()
    {
        base.Disabled();
        CancelCalls();
        landscape.CancelCalls();
        drops.Clear();
    }

    private static float Share(int part, int whole) => whole > 0 ? part / (float)whole : 0;

    private void Explain(string key) => ConfirmationExtension.Tell(key);

    private void ShowProgress(float share)
    {
        questProgress.Value = share;
        progress.Text = Utils.IntToString((int)MathF.Round(share * 100, MidpointRounding.AwayFromZero)) + "%";
    }
}
