namespace Game.Asleep.Squads;

/// <summary>A team's cards; places without one are shown empty.</summary>
public sealed class TeamItem : Component
{
    private const int NoSuchCard = 0;

    public Card[] m_cards = [];

    public void SetContent(IReadOnlyList<DeckItemVO?> cards)
    {
        for (int i = 0; i < m_cards.Length; i++)
        {
            if (cards.ElementAtOrDefault(i) is { } card)
            {
                m_cards[i].image?.SetActive(true);
                m_cards[i].SetDecorator(card);
            }
            else
            {
                m_cards[i].SetContent(NoSuchCard);
            }
        }
    }

    public void SetContentById(IEnumerable<int> baseIds) => SetContent(GDSProxy.Instance.gds_GetMulitCard(baseIds));
}
