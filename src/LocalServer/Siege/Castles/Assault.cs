using LocalServer.Battle;

namespace LocalServer.Siege.Castles;

/// <summary>A war on one castle, from its declaration to the end of its combat.</summary>
public sealed class Assault
{
    /// <summary>Stands in <see cref="Guards"/> for an inhabitant whom no player has met yet.</summary>
    public const int Levy = 0;

    public int Clan { get; set; }

    /// <summary>Of the party that the lord is a match for: of the first player who has reached him, as soon as one has.</summary>
    public int Strength { get; set; }

    public bool IsLordMet { get; set; }

    /// <summary>How hard the clan's inhabitants strike; 1 is usual.</summary>
    public double Zeal { get; set; }

    public Boss Lord { get; set; } = new();

    /// <summary>The uids of the guards who still stand, the next one first.</summary>
    public List<int> Guards { get; set; } = [];

    /// <summary>The next guard with their wounds, as the first attacker met them; null until then.</summary>
    public Side? Guard { get; set; }

    /// <summary>The real players who have fought in it.</summary>
    public List<int> Attackers { get; set; } = [];

    public long NextBlow { get; set; }

    public long NextMending { get; set; }

    public void BeatGuard()
    {
        Guards.RemoveAt(0);
        Guard = null;
    }
}
