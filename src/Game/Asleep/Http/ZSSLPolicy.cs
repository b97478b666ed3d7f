namespace Game.Asleep.Http;

/// <summary>Believes a server only when the platform finds no fault with its certificate.</summary>
public class ZSSLPolicy
{
    /// <param name="certificateProblem">The platform's verdict, 0 for none.</param>
    public virtual bool CheckValidationResult(int certificateProblem) => certificateProblem == 0;
}
