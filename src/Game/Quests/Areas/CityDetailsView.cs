namespace Game.Quests.Areas;

/// <summary>What is told of a city, how far the player has come in it, and the reward for finding all its cards.</summary>
public sealed class CityDetailsView : Component
{
    public Label description = null!;
    public Label progress = null!;
    public Slider progressBar = null!;
    public Label collected = null!;
    public Slider collectedBar = null!;
    public RewardStrip rewards = null!;
    public ViewObject claimButton = null!;
    public Label claimText = null!;

    private string? mapId;

    /// <summary>The player asks for the reward of the map with this id.</summary>
    public event Action<string?>? Claimed;

    public void SetContent(AreaListVO areas)
    {
        mapId = areas.id;
        var map = areas.map ?? new QuestMapVO();
        description.Text = DataStr.getString("quest.map.desc." + mapId);
        progress.Text = Utils.IntToString(map.stepProgress) + "%";
        progressBar.Value = map.stepProgress / 100f;
        collected.Text = $"{Utils.IntToString(map.current_card)} / {Utils.IntToString(map.total_card)}";
        collectedBar.Value = map.cardProgress / 100f;
        rewards.SetRewards(areas.newCollectFullRewards);
        ShowClaim(areas.claimFullRewards);
    }

    public void ShowClaim(QuestCompletionFlag state)
    {
        if (!Enum.IsDefined(state))
            return;
        claimButton.Active = state == QuestCompletionFlag.UnClaimed;
        claimText.SetActive(!claimButton.Active);
        claimText.Text =
            DataStr.getString(state == QuestCompletionFlag.Claimed ? "quest.completionReward.claimed2" : "quest.completionReward.unclaimed");
    }

    private void Claim()
    {
        SoundHelper.PlaySFX(SoundName.ON_QUEST_CLAIM);
        Claimed?.Invoke(mapId);
    }
}
