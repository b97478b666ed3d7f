namespace Game.MiniGames.SnowballFight;

/// <summary>A number that pops up over a monster that was hit.</summary>
public sealed class SnowFightHurtEffect : Component
{
    public Label lab_damage = null!;
    public TweenScale tween_showIn = null!;
    public TweenAlpha tween_alpha = null!;

    /// <param name="position">A point of the world.</param>
    public void SetPosition(Vector2 position) => Position = new Vector3(position, Position.Z);

    public void SetDamageCount(int damage)
    {
        SetActive(true);
        lab_damage.Text = "-" + Utils.IntToString(damage);
        ResetAndPlay();
    }

    public void ResetAndPlay()
    {
        tween_alpha.ResetToStart();
        tween_showIn.ResetToStart();
        tween_showIn.PlayForward();
    }

    protected override void FirstShown()
    {
        tween_showIn.Finished += _ =>
        {
            tween_alpha.ResetToStart();
            tween_alpha.PlayForward();
        };
        tween_alpha.Finished += _ =>
        {
            tween_showIn.ResetToStart();
            tween_alpha.ResetToStart();
            SetActive(false);
        };
    }
}
