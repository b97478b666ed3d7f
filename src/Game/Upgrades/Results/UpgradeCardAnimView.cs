using System.Collections;

namespace Game.Upgrades.Results;

/// <summary>Two cards circle into one light, and the new card steps out of it. The motion stands in the view file.</summary>
[StartupView(50, ApplicationFacade.MODULE_UPGRADE_CARD_ANIM, Template = "Views/Upgrades/UpgradeAnimation")]
public class UpgradeCardAnimView : Component
{
    private const float JoiningSeconds = 2.5f;
    private const float GatheringSeconds = 1;

    /// <summary>The two cards that go in; a view that only reveals has none.</summary>
    public Card[] cards = [];

    public ViewObject? joining;

    /// <summary>In place of <see cref="joining"/>, when no cards go in.</summary>
    public ViewObject gathering = null!;

    public ViewObject reveal = null!;
    public Card newCard = null!;
    public Action? clickHandler;

    private bool onlyOneCard;

    /// <param name="cardVO">The two that go in, or nulls, and the one that comes out.</param>
    public void SetContent(DeckItemVO?[] cardVO)
    {
        onlyOneCard = cardVO is [null, null, _];
        for (int i = 0; i < cards.Length; i++)
        {
            cards[i].SetActive(cardVO[i] != null);
            cards[i].SetDecorator(cardVO[i]);
        }

        newCard.SetDecorator(cardVO[2]);
    }

    protected override void Enabled() => StartRoutine(Play());

    private IEnumerator Play()
    {
        reveal.Active = false;
        joining?.Active = !onlyOneCard;
        gathering.Active = onlyOneCard;
        yield return Wait.Seconds(onlyOneCard ? GatheringSeconds : JoiningSeconds);
        joining?.Active = false;
        gathering.Active = false;
        reveal.Active = true;
        SoundHelper.PlaySFX(SoundName.ON_SUMMON_REVEAL);
    }

    private void OnClick() => clickHandler?.Invoke();
}
