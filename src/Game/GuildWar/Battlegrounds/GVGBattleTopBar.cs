namespace Game.GuildWar.Battlegrounds;

/// <summary>The player's life, action points and potions, the time that is left, and both guilds' scores.</summary>
public sealed class GVGBattleTopBar : Component
{
    private const int PotionsWithoutKitchen = 10;

    public Card leader = null!;
    public Label deckRank = null!;
    public OTA_Texture classIcon = null!;
    public Label lpValue = null!;
    public Slider lpProgress = null!;
    public Label actionValue = null!;
    public TimeRecoverLabel bloodBottleTip = null!;
    public TimerLabel battleRemainTimeTip = null!;

    // The player's guild first.
    public Label[] guildLevel = [];
    public Label[] guildName = [];
    public Label[] guildScore = [];
    public GuildCrest[] crest = [];

    private Action? TimeFinishCB;
    private float _curLp;
    private float MaxActionPoint;

    public float MaxLP { get; private set; }

    public bool battleFinished { get; private set; }

    /// <param name="timeIsUp">Doesn't run once <see cref="FinishBattle"/> has been called.</param>
    public void SetContent(GvGBattleGroundVO battle, Action timeIsUp)
    {
        battleFinished = false;
        TimeFinishCB = timeIsUp;
        var player = PlayerInfoProxy.GetPlayerInfo();
        leader.SetDecorator(player?.leaderCard);
        deckRank.Text = DeckRankUtil.GetDeckRank(player?.deckRank);
        Write(guildLevel, battle.GuildsLV?.ConvertAll(Utils.IntToString));
        Write(guildName, battle.GuildsName);
        foreach (var (shield, setting) in crest.Zip(battle.crest ?? []))
        {
            shield.ShowPole(false);
            shield.SetContent(setting);
        }

        RefreshContent(battle);
    }

    public void RefreshContent(GvGBattleGroundVO battle)
    {
        SetClass(battle.ClassId);
        SetLP(battle.CurLP, battle.MaxLP);
        MaxActionPoint = battle.MaxActionPoint;
        SetCurrentActionPoint((int)battle.CurActionPoint);
        SetScore(battle.GuildsScore);
        battleRemainTimeTip.Init(battle.TimeLeft, FinishTimerCallBack);
        RefreshHospitalBloodBottle(battle.CurBloodBottleNum, battle.MaxBloodBottleNum, battle.RecoverBloodBottleSpeed, battle.RecoverBloodBottle);
    }

    public void SetLP(float current, float most)
    {
        (_curLp, MaxLP) = (Math.Clamp(current, 0, Math.Max(0, most)), most);
        lpProgress.Value = most > 0 ? _curLp / most : 0;
        lpValue.Text = FormattableString.Invariant($"{_curLp}/{most}");
    }

    /// <summary>A negative amount heals.</summary>
    public void TakeDamage(float amount) => SetLP(_curLp - amount, MaxLP);

    public void SetCurrentActionPoint(int points)
    {
        actionValue.Text = MaxActionPoint == 0 ? "-/-" : FormattableString.Invariant($"{points}/{MaxActionPoint}");
    }

    public void SetScore(List<int>? scores) => Write(guildScore, scores?.ConvertAll(Utils.IntToString));

    public void SetClass(int classId) => BuildingTexts.ShowClass(classIcon, classId);

    public void RefreshHospitalBloodBottle(int count, int most, int secondsEach, int untilNext)
    {
        bloodBottleTip.Init(count, most, secondsEach, untilNext);
        bloodBottleTip.button?.Active = most > 0;
        bloodBottleTip.blood_spr?.IsGray = most <= 0;
        if (most > 0)
            return;
        bloodBottleTip.resetValue();
        bloodBottleTip.SetCurValue(0, PotionsWithoutKitchen);
    }

    public void FinishBattle() => battleFinished = true;

    private static void Write(Label[] labels, List<string>? texts)
    {
        foreach ((int i, var label) in labels.Index())
            label.Text = texts?.ElementAtOrDefault(i) ?? "";
    }

    private void FinishTimerCallBack()
    {
        battleRemainTimeTip.timerLabel?.Text = "";
        if (!battleFinished)
            TimeFinishCB?.Invoke();
    }

    private void OnClickLPProgress() => HealthPacks.Offer(canDrink: !battleFinished && _curLp < HealthPacks.Limit);
}
