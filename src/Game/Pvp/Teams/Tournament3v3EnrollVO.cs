namespace Game.Pvp.Teams;

public sealed class Tournament3v3EnrollVO : BaseVO
{
    public const int MayEnroll = 1, Enrolled = 2;

    /// <summary>Of the player's team.</summary>
    public string? name;

    public int enroll;
    public List<Tournament3v3MemberVO>? members;
}
