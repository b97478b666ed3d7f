namespace Tools.Bench;

/// <summary>The profile of a card.</summary>
internal sealed class ProfileFrame() : StopFrame("cards.profile")
{
    public override string Name => "profile_frame";
}
