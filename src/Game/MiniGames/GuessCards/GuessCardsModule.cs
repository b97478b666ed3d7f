using System.Collections;

namespace Game.MiniGames.GuessCards;

/// <summary>The table of guess-the-card. The shuffle is only a show: the server knows what lies where.</summary>
public sealed class GuessCardsModule : Component
{
    private const float PreviewTime = 2;
    private const float TurnDownTime = 1.1f;
    private const float Pause = 0.5f;
    private const float SecondsBetweenFlights = 0.1f;
    private const float GatherSpeed = 1.5f;
    private const float FlightSpeed = 2;
    private const float Acceleration = 0.1f;
    private const float ShortestFrame = 1f / 240;
    private const float LongestFrame = 0.1f;

    public List<GuessCardsItem> allItems = [];
    public ViewObject focusPoint = null!;
    public Label price = null!;
    public ItemIcon costIcon = null!;
    public Label costCount = null!;

    private Vector3[] oriPos = [];
    private int costItem;
    private int leaveCount;

    public event Action<int>? Guessed;

    /// <summary>The player has closed the message that no card is left.</summary>
    public event Action? Finished;

    /// <summary>Some of the cards have been turned over, and others not yet.</summary>
    public bool IsHalfPlayed => leaveCount > 0 && leaveCount < allItems.Count(static item => item.Object.Active);

    public void SetContent(GuessCardsProxy.EnterVO game)
    {
        StopRoutines();
        costItem = game.costItem;
        for (int i = 0; i < allItems.Count; i++)
        {
            allItems[i].SetActive(game.preview == null || i < game.preview.Count);
            allItems[i].LocalPosition = oriPos[i];
            allItems[i].Show(game.preview != null ? game.preview.ElementAtOrDefault(i) : game.map?.GetValueOrDefault(Utils.IntToString(i)));
        }

        leaveCount = game.preview?.Count ?? allItems.Count(item => item.data == null);
        costIcon.ShowItem(costItem);
        ShowStand(game.cost);
        if (game.preview != null)
            StartRoutine(Shuffle([.. allItems.Take(game.preview.Count)]));
    }

    public void ShowGuess(GuessCardsProxy.ClaimVO guess)
    {
        for (int i = 0; i < allItems.Count; i++)
        {
            if (guess.map?.GetValueOrDefault(Utils.IntToString(i)) is not { } reward)
                continue;
            allItems[i].Flip(reward);
            leaveCount--;
        }

        SoundHelper.PlaySFX(SoundName.ON_MINIGAME_RECEIVE);
        ShowStand(guess.cost);
        // The next guess is dearer, and nobody has read yet by how much.
        allItems.ForEach(static item => item.Get<TouchBox>()!.ShowNew(Pointer.LookSeconds));
    }

    protected override void Created()
    {
        costCount.Counts(() => costItem);
        oriPos = [.. allItems.Select(item => item.LocalPosition)];
        foreach (var item in allItems)
            item.Clicked = () => Guessed?.Invoke(allItems.IndexOf(item));
    }

    /// <summary>Counts from 0 to 1 or a little further, faster with each frame.</summary>
    private static IEnumerator Accelerate(float speed, Action<float> place)
    {
        float frame = Math.Clamp(Clock.FrameTime, ShortestFrame, LongestFrame);
        for (float done = 0, step = speed * frame; done <= 1; step += Acceleration * frame)
        {
            done += step;
            place(done);
            yield return null;
        }
    }

    private void ShowStand(CostVO? cost)
    {
        price.Text = cost switch
        {
            { stones: > 0 } => DataStr.getString("logingame.hint.summonstone", cost.stones),
            { gems: > 0 } => DataStr.getString("logingame.hint.gems", cost.gems),
            _ => "",
        };
        if (leaveCount < 1)
            ConfirmationExtension.GetConfirmationVOWithOneButton("logingame.hint.noGames").SetGoneHandler(Finished).ShowConfirmView();
    }

    private IEnumerator Shuffle(List<GuessCardsItem> cards)
    {
        MainContainer.DisableTouch(true, owner: this);
        yield return Wait.Seconds(PreviewTime);
        cards.ForEach(card => card.Flip(null));
        yield return Wait.Seconds(TurnDownTime);

        Vector3[] stack = [.. oriPos.Select(place => focusPoint.LocalPosition with { Z = place.Z })];
        yield return StartRoutine(Accelerate(GatherSpeed, done =>
        {
            for (int i = 0; i < cards.Count; i++)
                cards[i].LocalPosition = Vector3.Lerp(oriPos[i], stack[i], Math.Min(done, 1));
        }));
        yield return Wait.Seconds(Pause);

        int[] order = [.. Enumerable.Range(0, cards.Count)];
        Dice.Shared.Shuffle(order);
        foreach (int i in order)
        {
            SoundHelper.PlaySFX(SoundName.ON_CARD_PLACE);
            StartRoutine(Accelerate(FlightSpeed, done => cards[i].LocalPosition = oriPos[i] + (1 - done) * (1 - done) * (stack[i] - oriPos[i])));
            yield return Wait.Seconds(SecondsBetweenFlights);
        }

        yield return Wait.Seconds(Pause);
        MainContainer.DisableTouch(false, owner: this);
    }
}
