using System.Collections;

namespace Game.MiniGames.Slots;

/// <summary>The machine's works: chains, gears and sparks while it rolls, and the prize box.</summary>
public sealed class SlotMachineAnimController : Component
{
    private const float chainAnimSpeed = 0.1f;
    private const float Braking = 0.001f;
    private const float GearDegrees = 20;

    public List<Picture> tex_chain = [];
    public List<TweenRotation> tween_gear = [];
    public List<ViewObject> go_spark = [];
    public TweenRotation tween_boxLid = null!;
    public ViewObject go_boxLight = null!;

    private bool playAnim;

    public void PlayAnim(bool play)
    {
        playAnim = play;
        if (!play)
            return;
        StopRoutines();
        StartRoutine(Run());
    }

    public void ResetAnimation()
    {
        StopRoutines();
        ShowSparks(false);
        tween_gear.ForEach(gear => gear.Stop());
        ShowBoxLightEffect(false);
    }

    public void ShowBoxLightEffect(bool show)
    {
        if (show)
            tween_boxLid.ResetToStart();
        tween_boxLid.Play(show);
        go_boxLight.Active = show;
    }

    protected override void Disabled() => ResetAnimation();

    private IEnumerator Run()
    {
        foreach (var gear in tween_gear)
        {
            gear.ResetToStart();
            gear.PlayForward();
        }

        ShowSparks(true);
        while (playAnim)
        {
            MoveChains(chainAnimSpeed);
            yield return null;
        }

        tween_gear.ForEach(gear => gear.Stop());
        for (float speed = chainAnimSpeed; speed > 0; speed -= Braking)
        {
            MoveChains(speed);
            foreach (var gear in tween_gear)
                gear.LocalAngles += Vector3.UnitZ * speed * GearDegrees;
            yield return null;
        }

        ShowSparks(false);
    }

    private void MoveChains(float speed)
    {
        foreach (var chain in tex_chain)
            chain.UvRect = chain.UvRect.Moved(new Vector2(0, -speed));
    }

    private void ShowSparks(bool show) => go_spark.ForEach(sparks => sparks.Active = show);
}
