namespace Game.Pvp.Rankings;

/// <summary>A page of the ranking pop-up's list.</summary>
public sealed class PlayerBattleRewardRankCollect : Component
{
    public const int createChildeCount = 5;

    private const float Top = 150;
    private const float Step = 60;

    public PlayerBattleRewardRankItem itemPrefab = null!;

    /// <summary>What the lines stand on; they hang from their places.</summary>
    public ViewObject lines = null!;

    private PlayerBattleRewardRankItem[] arr_rankItem = [];
    private string? iconName;
    private bool isOtaIcon;

    public void InitRankCollect()
    {
        arr_rankItem = [.. Enumerable.Range(0, createChildeCount).Select(line => itemPrefab.Copy(lines, new Vector3(0, Top - Step * line, 0)))];
        foreach ((int line, var row) in arr_rankItem.Index())
            row.NeedShowBg(line);
    }

    public void SetIconName(string? name, bool isOta) => (iconName, isOtaIcon) = (name, isOta);

    /// <param name="index">The entry's place in the whole ranking.</param>
    public void SetSingleContent(int index, RankItemInfo? entry)
    {
        var row = arr_rankItem[index % createChildeCount];
        row.SetIconName(iconName, isOtaIcon);
        row.SetContent(entry);
    }
}
