namespace Game.Quests.Walks;

/// <summary>Shows one <see cref="Gain"/>: it pops up, perhaps spins, and flies to its counter.</summary>
public sealed class GainSlot : Component
{
    private const float SpinSeconds = 0.1f;
    private const float FlightSeconds = 0.2f;
    private const float PulseSeconds = 0.2f;
    private const float FlightDepth = -10;
    private static readonly Vector3 EdgeOn = new(0.1f, 1, 1);
    private static readonly Vector3 Swollen = new(1.2f, 1.2f, 1);

    /// <summary>The clip of popping up.</summary>
    public ClipPlayer itemAnim = null!;

    /// <summary>What flies.</summary>
    public ViewObject itemShowRoot = null!;

    public Label itemCount = null!;
    public Sprite itemIcon = null!;
    public ItemIcon itemTex = null!;

    public void Show(Gain gain, Action landed)
    {
        SetActive(true);
        LocalPosition = new Vector3(gain.Offset, 0);
        itemShowRoot.LocalPosition = Vector3.Zero;
        itemShowRoot.LocalScale = Vector3.One;
        itemCount.Text = gain.Text;
        itemIcon.SetActive(gain.Sprite != null);
        if (gain.Sprite != null)
            itemIcon.SpriteName = gain.Sprite;
        if (gain.Item != 0)
            itemTex.ShowItem(gain.Item);
        else
            itemTex.Clear();

        Play(gain.AppearSound);
        itemAnim.Play();
        CallLater(() => Spin(gain, landed), itemAnim.Length);
    }

    private static void Play(string? sound)
    {
        if (sound != null)
            SoundHelper.PlaySFX(sound);
    }

    private void Spin(Gain gain, Action landed)
    {
        if (!gain.Spins)
        {
            Fly(gain, landed);
            return;
        }

        Tween.Scale(itemShowRoot, EdgeOn, SpinSeconds).Loops(2, pingPong: true);
        CallLater(() => Fly(gain, landed), 2 * SpinSeconds);
    }

    private void Fly(Gain gain, Action landed)
    {
        if (gain.Target == null || World.FindByTag(gain.Target) is not { Shown: true } counter)
        {
            Land(gain, null, landed);
            return;
        }

        Play(gain.FlightSound);
        Tween.Move(itemShowRoot, new Vector3(Bounds.Of(counter, itemShowRoot.Parent!).Center, FlightDepth), FlightSeconds);
        CallLater(() => Land(gain, counter, landed), FlightSeconds);
    }

    private void Land(Gain gain, ViewObject? counter, Action landed)
    {
        SetActive(false);
        if (counter.IsAlive())
        {
            counter.LocalScale = Vector3.One;
            Tween.Scale(counter, Swollen, PulseSeconds).Loops(2, pingPong: true);
        }

        gain.Landed?.Invoke();
        Play(gain.LandingSound);
        landed();
    }
}
