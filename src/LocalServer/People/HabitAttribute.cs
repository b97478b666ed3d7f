namespace LocalServer.People;

/// <summary>
/// Makes a public static method (<see cref="Player"/> player) something that inhabitants do around a real player now and then:
/// apply to their guild, challenge them, bid against them. It runs as an agenda entry, at times chosen by luck, for a day after
/// the player's last sign-in. It returns when there is no occasion; a refusal undoes just this once.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HabitAttribute(string name, double timesADay) : Attribute
{
    public string Name { get; } = name;

    public double TimesADay { get; } = timesADay;
}
