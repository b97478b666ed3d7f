namespace Game.Player.DailyQuests;

/// <summary>The tab of one quest: its name, and whether it waits to be claimed or is done.</summary>
public sealed class DailyQuestCheckbox : Component
{
    public Sprite ground = null!;
    public Sprite number = null!;
    public Label title = null!;
    public ViewObject claimMark = null!;
    public ViewObject doneMark = null!;

    private Action<int>? handler;
    private int index;

    /// <summary>A tab without a quest is hidden.</summary>
    public void SetContent(int place, DailyQuestMissionVO? mission, Action<int> chosen)
    {
        (index, handler) = (place, chosen);
        SetActive(mission != null);
        if (mission == null)
            return;
        title.Text = DataStr.getString("dailyQuest.name." + Utils.IntToString(mission.missionID));
        claimMark.Active = mission.claimState == DailyQuestMissionVO.CLAIMABLE;
        doneMark.Active = mission.claimState == DailyQuestMissionVO.CLAIMED;
    }

    public void SetChosen(bool isChosen)
    {
        ground.SpriteName = isChosen ? "row_selected" : "row";
        number.SpriteName = "dailyquest_" + Utils.IntToString(index + 1) + (isChosen ? "_click" : "");
    }

    private void OnActivate() => handler?.Invoke(index);
}
