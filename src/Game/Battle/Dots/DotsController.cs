using System.Collections;
using System.Globalization;

namespace Game.Battle.Dots;

/// <summary>The dot game: at each card skill a ring closes in on one of four dots, and the player taps that dot in time.</summary>
public sealed class DotsController : Component
{
    private const string GreyDot = "UI/dotGrayScale";
    private const string BlueDot = "UI/dotBlue";

    private const float BeforeTarget = 0.5f;
    private const float TimeToTap = 0.8f;
    private const float WholeRound = 2.5f;

    private const float DotAlpha = 0.6f;
    private const float OtherDotAlpha = 0.3f;
    private const float ShineAlpha = 0.5f;

    private static readonly Color Hit = new(0, 1, 0, ShineAlpha);
    private static readonly Color Miss = new(1, 0, 0, ShineAlpha);

    /// <summary>The hits of this battle; they stay to be read after it.</summary>
    public static int points;

    /// <summary>The rounds that this battle has offered.</summary>
    public static int totalClick;

    public ViewObject dotsRoot = null!;

    /// <summary>The rings, each with a scale tween.</summary>
    public List<EXT_Texture> dots = [];

    /// <summary>What the player taps, each named by its index.</summary>
    public List<EXT_Texture> parentDots = [];

    /// <summary>Tell a hit from a miss.</summary>
    public List<EXT_Texture> shineDots = [];

    private bool clickAble;
    private int correctDot;

    private IEnumerable<EXT_Texture> AllDots => dots.Concat(parentDots).Concat(shineDots);

    public void initForOneBattle()
    {
        points = 0;
        totalClick = 0;
        foreach (var dot in AllDots)
            dot.SetActive(false);
    }

    /// <summary>Starts a round. What is left of the one before ends, or it would hide this one at high speeds.</summary>
    public void initForOnClick()
    {
        StopRoutines();
        clickAble = false;
        totalClick++;
        dotsRoot.Active = true;
        Paint(dots, GreyDot, Color.White, isShown: false);
        Paint(parentDots, GreyDot, Color.White.WithAlpha(DotAlpha), isShown: true);
        Paint(shineDots, BlueDot, Miss, isShown: false);
        StartRoutine(PlayRound());
    }

    /// <summary>Ends the running round.</summary>
    public void Stop()
    {
        StopRoutines();
        clickAble = false;
        dotsRoot.Active = false;
    }

    protected override void FirstShown()
    {
        foreach (var dot in parentDots)
            TouchEvents.Of(dot.Object).Click += tapped => OnDotTap(int.Parse(tapped.Name, CultureInfo.InvariantCulture));
    }

    protected override void Disabled()
    {
        Stop();
        foreach (var dot in AllDots)
            TextureHelper.UnloadTexture(dot);
    }

    private static void Paint(List<EXT_Texture> pictures, string path, Color color, bool isShown)
    {
        foreach (var picture in pictures)
        {
            picture.setTexturePath(path);
            picture.Color = color;
            picture.SetActive(isShown);
        }
    }

    private IEnumerator PlayRound()
    {
        var end = Wait.Seconds(WholeRound);
        yield return Wait.Seconds(BeforeTarget);

        correctDot = Dice.Shared.Next(dots.Count);
        dots[correctDot].SetActive(true);
        var ring = dots[correctDot].Get<TweenScale>()!;
        ring.ResetToStart();
        ring.PlayForward();
        clickAble = true;
        yield return Wait.Seconds(TimeToTap);

        clickAble = false;
        yield return end;

        dotsRoot.Active = false;
    }

    private void OnDotTap(int index)
    {
        if (!clickAble)
            return;

        clickAble = false;
        bool isHit = index == correctDot;
        SoundHelper.PlaySFX(isHit ? SoundName.ON_CITYEVENTTAP_GREEN : SoundName.ON_CITYEVENTTAP_RED);
        if (isHit)
            points++;

        shineDots[index].Color = isHit ? Hit : Miss;
        shineDots[index].SetActive(true);
        foreach (var other in parentDots.Where((_, place) => place != index))
            other.Alpha = OtherDotAlpha;
    }
}
