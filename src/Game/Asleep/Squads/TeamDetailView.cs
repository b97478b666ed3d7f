namespace Game.Asleep.Squads;

/// <summary>The combos and totals of any few cards.</summary>
public sealed class TeamDetailView : Component
{
    public ComboTableView m_combosTable = null!;
    public TeamInfoView m_teamInfoView = null!;

    public void SetCombos(IEnumerable<int> cardIds) => SetCombos(GDSProxy.Instance.gds_GetMulitCard(cardIds));

    public void SetCombos(IReadOnlyList<DeckItemVO?> cards)
    {
        var decks = CommonProxyProvider.DeckProxy!;
        m_combosTable.SetContent(decks.CalculateCombos(cards, 1), showBorder: true);
        (int health, int attack, int speed) = decks.CalTeamInfo(cards);
        m_teamInfoView.SetContent(health, attack, speed);
    }
}
