namespace Game.Quests.Walks;

/// <summary>The walk through an area: its name, progress and cards, the player's figures, and whoever speaks on the way.</summary>
[StartupView(20, ApplicationFacade.MODULE_QUESTING)]
public sealed partial class QuestingView : WalkView
{
    private const float BannerSeconds = 2;

    public Label questName = null!;
    public Label progress = null!;
    public Slider questProgress = null!;
    public ABPPotionIcon stepIcon = null!;
    public Label stepCost = null!;
    public ViewObject cardsCaption = null!;
    public QuestCardRow cards = null!;
    public PlayerFigures playerFigures = null!;
    public ViewObject dialogRoot = null!;
    public NpcDialogView dialog = null!;
    public ViewObject stageComplete = null!;
    public Picture stageCompleteTex = null!;

    private bool isEvent;

    public void SetContent(QuestEnterVO quest)
    {
        bWillExitQuest = false;
        dialogRoot.Active = false;
        isEvent = quest.questType is QuestType.cityEvent or QuestType.worldBoss;
        questName.Text = isEvent ? quest.extraCityEventData?.name ?? "" : QuestIds.NameOf(quest.id);
        EnterCityEvent(quest.questType == QuestType.cityEvent ? quest.extraCityEventData : null);
        stepIcon.ShowCost(stepCost, quest.costAP);
        questProgress.SetActive(quest.progress >= 0);
        ShowProgress(quest.progress);
        SetQuestCard(quest.totalReward, quest.card);
        drops.Clear();
    }

    /// <summary>Queues all figures of a step. Its progress is shown when the walk has stopped.</summary>
    public void SetContent(QuestMoveVO step)
    {
        FollowCityEvent(step.extraCityEventMove);
        drops.Clear();
        if (step.exp > 0 || step.gold > 0)
            drops.Add(Experience(step), Gold(step.gold));
        if (step.drop is { } drop)
            AddFinds(drop, step.extraCityEventMove);
    }

    public void ShowProgress(int percent)
    {
        if (percent < 0)
            return;
        progress.Text = Utils.IntToString(percent) + "%";
        questProgress.Value = percent / 100f;
    }

    /// <summary>A quest with a single card shows no row.</summary>
    public void SetQuestCard(int count, IReadOnlyList<string>? found)
    {
        cardsCaption.Active = count >= 2;
        cards.SetContent(cardsCaption.Active ? count : 0, found);
    }

    public void ShowNpcDialog(TalkVO talk)
    {
        dialogRoot.Active = true;
        dialog.SetContent(talk);
    }

    public void PlayStageComplete()
    {
        stageCompleteTex.Texture = TextureManager.Instance.GetStageComplete();
        stageCompleteTex.MakePixelPerfect();
        stageComplete.Active = true;
        CallLater(EndStageComplete, BannerSeconds);
    }

    protected override void Created()
    {
        playerFigures.Awaits = drops.AreLeftFor;
        dialog.eventHandler = _ =>
        {
            dialogRoot.Active = false;
            Raise(WalkEvents.CloseNpcDialog);
        };
    }

    /// <summary>An event's progress stays away until its quest is entered again.</summary>
    protected override void OnBossAppeared()
    {
        if (isEvent)
            questProgress.SetActive(false);
    }

    private void EndStageComplete()
    {
        stageComplete.Active = false;
        Raise(WalkEvents.EndStageComplete);
        stageCompleteTex.Texture?.Unload();
    }

    private Gain Experience(QuestMoveVO step)
    {
        bool isVipBonus = step.vipBonusExp && PlayerInfoProxy.GetPlayerInfo() is { VIPLV: >= 1, VIPLeftSecs: >= 1 };
        return new Gain((isVipBonus ? "[f9f900]" : "") + Gain.Plus(step.exp + step.bonusExp))
        {
            Sprite = "common_icon_exp",
            Offset = new Vector2(-150, 0),
            Target = PlayerFigures.ToExperience,
            AppearSound = SoundName.ON_QUEST_APPEAR_EXPERIENCE,
            LandingSound = SoundName.ON_QUEST_EXPERIENCE,
        };
    }

    private Gain Gold(int count) => new("[FFFFFF]" + Gain.Plus(count))
    {
        Sprite = "common_icon_gold_b",
        Offset = new Vector2(150, 0),
        Spins = true,
        Target = PlayerFigures.ToGold,
        AppearSound = SoundName.ON_QUEST_APPEAR_GOLD,
        FlightSound = SoundName.ON_ITEMANIM,
        LandingSound = SoundName.ON_QUEST_GOLD,
    };

    private void AddFinds(DropVO drop, CityEvent_DynamicQuestEnterData? cityEvent)
    {
        if (drop.AP > 0)
            drops.Add(Gain.Stamina(drop.AP));
        if (drop.NAP > 0)
            drops.Add(Gain.Stamina(drop.NAP, isNightmare: true));
        if (drop.BP > 0)
            drops.Add(Gain.Mana(drop.BP));
        if (drop.NBP > 0)
            drops.Add(Gain.Mana(drop.NBP, isNightmare: true));
        if (drop.friendPoint > 0)
            drops.Add(Gain.FriendPoints(drop.friendPoint));

        foreach ((string key, int count) in drop.itemList ?? [])
        {
            if (Utils.NumberOf(key) is { } id)
                AddItem(id, count, bonus: id == cityEvent?.scoreId ? cityEvent.additionalScore : 0);
            else
                Log.Error($"A step dropped \"{key}\", which is no item");
        }
    }

    /// <param name="bonus">The part of the count that is shown apart.</param>
    private void AddItem(int id, int count, int bonus)
    {
        var item = Gain.OfItem(id, count - bonus);
        if (id == standing?.ScoreItem)
            item = item with { Spins = false, Target = "anim_target_cityEvent_score" };
        if (bonus == 0)
            drops.Add(item);
        else
            drops.Add(item with { Offset = new Vector2(-60, 10) }, new Gain("[FFB005]" + Gain.Plus(bonus)) { Offset = new Vector2(60, 10) });
    }
}
