namespace Game.Asleep.Http;

/// <summary>Also notes what was wrong with which certificate.</summary>
public sealed class GamePolicy : ZSSLPolicy
{
    /// <summary>The last problem of each certificate, by its thumbprint.</summary>
    public Dictionary<string, int> ht { get; } = [];

    public void Save(int certificateProblem, string thumbprint) => ht[thumbprint] = certificateProblem;

    public override bool CheckValidationResult(int certificateProblem)
    {
        if (certificateProblem != 0)
            Log.Warning($"A certificate is refused: {certificateProblem}");
        return base.CheckValidationResult(certificateProblem);
    }
}
