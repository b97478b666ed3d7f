namespace Game.GuildWar.Results;

/// <summary>One of the two players of an attack's result.</summary>
public sealed class AttackResultSide : Component
{
    public Card card = null!;
    public Label playerName = null!;
    public Label deckRank = null!;
    public OTA_Texture classIcon = null!;

    /// <summary>Marks the loser.</summary>
    public Sprite deadIcon = null!;

    public void SetContent(string? name, int cardId, string? rank, int classId, bool isDead, bool hasLost)
    {
        card.IsGrayCard = isDead;
        card.SetDecorator(GDSProxy.Instance.gds_GetCard(cardId)?.ToDeckItemVO());
        playerName.Text = name ?? "";
        deckRank.Text = DeckRankUtil.GetDeckRank(rank);
        BuildingTexts.ShowClass(classIcon, classId);
        deadIcon.Alpha = hasLost ? 1 : 0;
    }
}
