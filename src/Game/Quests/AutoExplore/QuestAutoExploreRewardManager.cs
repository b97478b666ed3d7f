namespace Game.Quests.AutoExplore;

/// <summary>The log of an exploration: a line every two seconds, in a column that moves upwards.</summary>
public sealed class QuestAutoExploreRewardManager : Component
{
    private const int EXPLORING_TYPE_WALK = 1;
    private const int START_MOVE_INDEX = 3;
    private const int size = 40;
    private const int PlaceNames = 30;
    private const float LineSeconds = 2;
    private const float ScrollSeconds = 0.3f;

    public ViewObject container = null!;

    /// <summary>One more than can be seen.</summary>
    public List<Label> rows = [];

    private readonly Queue<string> waiting = new();

    /// <summary>The lines shown since the last stop.</summary>
    private int curIndex;

    public void SetContent(AutoExploreVO state)
    {
        foreach ((int index, var entry) in (state.process ?? []).Index())
        {
            var reward = entry is [_, var place] ? state.rewards?.ElementAtOrDefault(place) : null;
            waiting.Enqueue(entry is [EXPLORING_TYPE_WALK, ..] ? WalkLine(state.mustHave?.ElementAtOrDefault(index), reward) : BossLine(reward));
        }

        // The stored state is shown again at times, but its news only once.
        state.process = null;
        SetItems();
    }

    public void StopShow()
    {
        waiting.Clear();
        CancelCall(SetItems);
        curIndex = 0;
        rows.ForEach(row => row.SetActive(false));
        Tween.StopAll(container);
        container.LocalPosition = Vector3.Zero;
    }

    protected override void Created() => StopShow();

    private static string WalkLine(List<int>? gains, RewardBaseVO? reward)
    {
        (int experience, int bonus, int gold) = gains is [var first, var second, var third] ? (first, second, third) : default;
        string bonusText = bonus > 0 ? " " + DataStr.getString("vip.enhance.text.bonus", bonus) : "";
        string found = reward == null ? "" : " " + RewardText(reward);
        string finds = $"{DataStr.getString("common.exp")}{Times(experience)}{bonusText} {DataStr.getString("pve.result.gold")}{Times(gold)}{found}";
        string place = DataStr.getString($"AutomatischDetecteren.Discover.{Dice.Shared.Next(1, PlaceNames + 1)}");
        return DataStr.getString("AutomatischDetecteren.Tips.3", place, finds);
    }

    private static string BossLine(RewardBaseVO? reward) => reward == null
        ? DataStr.getString("AutomatischDetecteren.Tips.5", DataStr.getString("ce.rush.bosscards"))
        : DataStr.getString("AutomatischDetecteren.Tips.4", DataStr.getString("ce.rush.bosscards"), RewardText(reward));

    private static string RewardText(RewardBaseVO? reward)
    {
        reward?.fixData();
        return reward == null ? "" : (reward.IsCard ? reward.GetCardDeckItemVO()?.Name : reward.fix_name) + Times(reward.count);
    }

    /// <summary>No blank parts it from the name, so its colour does.</summary>
    private static string Times(int count) => $"[B9ABD3]x{count}[-]";

    private void SetItems()
    {
        CancelCall(SetItems);
        if (!waiting.TryDequeue(out string? line))
            return;

        var row = rows[curIndex % rows.Count];
        row.SetActive(true);
        row.Text = line;
        row.LocalPosition = row.LocalPosition with { Y = -size * curIndex };
        if (curIndex >= START_MOVE_INDEX)
            Tween.Move(container, new Vector3(0, size * (curIndex - START_MOVE_INDEX + 1), 0), ScrollSeconds);
        curIndex++;
        if (waiting.Count > 0)
            CallLater(SetItems, LineSeconds);
    }
}
