namespace Game.Cards.Faces;

/// <summary>Fetches and holds the bundle of one card with layered art.</summary>
public sealed class EffectCardHelper
{
    private Routine? request;

    public event EventHandler<Bundle>? RequestSuccess;

    public event EventHandler<string>? RequestError;

    /// <summary>The address of the bundle to fetch.</summary>
    public string Url { get; set; } = "";

    public Bundle? CardAB { get; private set; }

    /// <summary>Fetches the bundle of the present address in place of the one held, or still on its way.</summary>
    public void Request()
    {
        Release(unload: true);
        string url = Url;
        Routine? own = null;
        own = request = AssetBundleDownloader.RequestAssetBundle(url, Take, Fail);

        void Take(Bundle bundle)
        {
            if (request != own)
            {
                bundle.Unload();
                return;
            }

            CardAB = bundle;
            RequestSuccess?.Invoke(this, bundle);
        }

        void Fail(string error)
        {
            Log.Warning($"{url}: {error}");
            if (request == own)
                RequestError?.Invoke(this, error);
        }
    }

    /// <summary>Makes the art with this id from the bundle held.</summary>
    public ViewObject? MakeArt(string id, ViewObject parent)
    {
        if (CardAB?.Template(id)?.Copy(parent) is not { } art)
            return null;
        art.Active = true;
        art.LocalPosition = Vector3.Zero;
        return art;
    }

    /// <summary>Lets the bundle go. One that is still on its way is dropped when it comes.</summary>
    /// <param name="unload">The art made from it goes too.</param>
    public void Release(bool unload)
    {
        request = null;
        if (unload)
            CardAB?.Unload();
        CardAB = null;
    }
}
