namespace Game.MiniGames.SnowballFight;

/// <summary>A reward that jumps out of the snow and later flies to the player.</summary>
public sealed class RewardEffect : Component
{
    public ItemIcon ota_icon = null!;
    public TweenScale tween_show = null!;

    private MoveAnimation moveAnimation = null!;

    /// <summary>The cell that it came from.</summary>
    public FieldVO? Data { get; private set; }

    /// <param name="from">A point of the world.</param>
    /// <param name="to">Another one.</param>
    public void SetContent(FieldVO cell, Vector3 from, Vector3 to)
    {
        Data = cell;
        SetActive(true);
        QuestRewardsUtility.Instance.SetContent(ota_icon, cell.reward?.FirstOrDefault());
        moveAnimation.SetPos(from, to);
        PlayShowInTween();
    }

    public void PlayShowInTween()
    {
        tween_show.ResetToStart();
        tween_show.PlayForward();
    }

    public void Move(float t) => moveAnimation.MoveDirection(t);

    public void MoveFinished()
    {
        SetActive(false);
        Data = null;
    }

    protected override void Created() => moveAnimation = new MoveAnimation(Object);
}
