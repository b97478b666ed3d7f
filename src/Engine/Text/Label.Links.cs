using System.Numerics;

namespace Engine.Text;

public partial class Label
{
    /// <summary>A link was tapped; the argument is its address. Without a listener the player's browser opens it.</summary>
    public event Action<string>? LinkClicked;

    /// <summary>The address of the link at a point of the world, if there is one.</summary>
    public string? LinkAt(Vector3 world)
    {
        var local = Object.ToLocalPoint(world);
        var point = new Vector2(local.X - Shape.Left, Shape.Top - local.Y);
        foreach (var link in marked.Links)
        {
            if (Layout.Covers(link.Start, link.End, point))
                return link.Address;
        }

        return null;
    }

    // Links need touches, and a text that takes touches must still scroll with the list around it.
    private void TakeTouches()
    {
        if (!Object.IsLive || !markup || !text.Contains("[url=", StringComparison.Ordinal))
            return;
        Object.GetOrAdd<TouchBox>();
        Object.GetOrAdd<DragsPanel>();
    }

    private void OnClick()
    {
        if (LinkAt(Pointer.LastHitPoint) is not { } address)
            return;
        if (LinkClicked != null)
            LinkClicked(address);
        else
            Web.Browser.Open(address);
    }
}
