namespace Game.Asleep.Squads;

/// <summary>A team's cards; places without one are hidden.</summary>
public sealed class TeamMgr : Component
{
    public Card[] m_teams = [];

    public void SetContent(IReadOnlyList<DeckItemVO?> cards) => m_teams.ShowCards(cards);

    public void SetContentByIds(IEnumerable<int> cardIds) => SetContent(GDSProxy.Instance.gds_GetMulitCard(cardIds));
}
