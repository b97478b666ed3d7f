using System.Text;
using Engine.Bundles;

namespace LocalServer.Content;

/// <summary>A bundle that can be made.</summary>
/// <param name="State">A text that changes when the bundle would come out differently.</param>
/// <param name="Pack">Makes its assets.</param>
internal sealed record BundlePlan(string State, Action<BundleWriter> Pack)
{
    /// <summary>The hash by which the bundle is listed before it is made.</summary>
    public string Hash { get; } = DownloadCache.HashOf(Encoding.UTF8.GetBytes(State));
}
