namespace Game.Siege.Summary;

/// <summary>The summary of a castle's combat: who won, the best three of the player's side, what is left standing, and the rewards.</summary>
public sealed class CastleBattleResultView : BaseView
{
    public Sprite clanIcon = null!;
    public Label outcome = null!;
    public Label battleName = null!;
    public Label wallTime = null!;
    public Label guardsTime = null!;
    public Label lordProgress = null!;
    public Label topTitle = null!;
    public Label points = null!;
    public Label rank = null!;
    public List<ViewObject> topRows = [];
    public List<Card> topCards = [];
    public List<Label> topPoints = [];
    public List<Sprite> topClans = [];
    public Label attackers = null!;
    public Label defenders = null!;
    public Label wallStatus = null!;
    public Label guardsStatus = null!;
    public Label lordStatus = null!;
    public Label combatTime = null!;
    public RewardStrip rewards = null!;

    public void SetContent(CastleBattleResultVO result)
    {
        outcome.Text = DataStr.getString($"castle.result.{(result.friendly ? "defense" : "attacker")}_{(result.success ? "win" : "lose")}");
        battleName.Text = DataStr.getString(
            "caslte.result.combatName_" + (result.friendly ? "defense" : "attack"), CastleNames.GetCastleName(result.castleId));
        clanIcon.SpriteName = CastleNames.GetCastleClanSprite(result.ownClan, small: false);
        (wallTime.Text, guardsTime.Text, lordProgress.Text) = (result.wallTime ?? "", result.guardsTime ?? "", result.lordProgress ?? "");
        ShowBest(result);

        Utils.SetLabel(attackers, result.attackers);
        Utils.SetLabel(defenders, result.defenders);
        combatTime.Text = result.combatTime ?? "";
        wallStatus.Text = StatusOf(result.wallStatus, "wall");
        guardsStatus.Text = StatusOf(result.guardsStatus, "guards");
        lordStatus.Text = StatusOf(result.lordStatus, "lord");
        ShowRewards([.. RewardEntries.Of(result.card, result.extra)]);
    }

    private static string StatusOf(int percent, string defence) => percent switch
    {
        < 1 => DataStr.getString("castle.result.defense_dead_" + defence),
        < 100 => DataStr.getString("castle.result.defense_damaged", percent),
        _ => DataStr.getString("castle.result.defense_safe"),
    };

    /// <summary>They share the row's width, and the last one stands at its end.</summary>
    private void ShowRewards(IReadOnlyList<QuestRewardNewVO> entries)
    {
        const float rowWidth = 766;

        float step = rowWidth / Math.Max(1, entries.Count);
        rewards.step.X = step / rewards.LocalScale.X;
        rewards.LocalPosition = rewards.LocalPosition with { X = step };
        rewards.SetRewards(entries);
    }

    private void ShowBest(CastleBattleResultVO result)
    {
        topTitle.Text = DataStr.getString(result.friendly ? "caslte.result.top3Defender" : "caslte.result.top3Attacker");
        Utils.SetLabel(points, PlayerInfoProxy.GetPlayerInfo()?.pvp);
        rank.Text = DataStr.getString("castle.result.yourRank", result.rank);
        foreach ((int i, var row) in topRows.Index())
        {
            var best = result.topPlayerInfo?.ElementAtOrDefault(i);
            row.Active = best != null;
            if (best == null)
                continue;
            topCards[i].SetDecorator(best.cardData);
            Utils.SetLabel(topPoints[i], best.pvp);
            topClans[i].SpriteName = CastleNames.GetCastleClanSprite(best.ownClan, small: true);
        }
    }
}
