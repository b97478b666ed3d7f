namespace Game.GuildWar.Buildings;

/// <summary>Keeps the foot of enlarged art where it was drawn to stand.</summary>
public sealed class BuildingAdapter : Component
{
    public float designHight = 768;

    protected override void FirstShown() => LocalPosition += Vector3.UnitY * Math.Max(0, LocalScale.Y - 1) * designHight / 2;
}
