namespace Game.Assets.Textures;

// How pictures are asked for, and what happens when they arrive.
public partial class OTA_Texture
{
    /// <summary>What <see cref="Reload"/> and <see cref="UnloadAsset"/> act on.</summary>
    private Request? lastRequest;

    /// <summary>The request whose picture may be shown; an answer to any other comes too late.</summary>
    private Request? awaited;

    /// <summary>Shown, or hidden only for the request that is under way.</summary>
    private bool IsShownOrAwaited => Object.Active || (awaited is { IsAnswered: false } && ShowsWidget(awaited));

    /// <summary>Asks for the last picture again, as after a failed download.</summary>
    public void Reload()
    {
        if (lastRequest != null)
            Await(lastRequest);
    }

    /// <summary>Tells the pool that the last picture isn't needed here any more.</summary>
    public void UnloadAsset()
    {
        if (lastRequest != null)
            AssetPool.Instance.Release(lastRequest.Pool, lastRequest.Url, lastRequest.Version, releaseResource: false);
    }

    private static int VersionOf(string id, string type) => GDSProxy.Instance.GetOTAResVersion(id, type);

    private static Request MiscRequest(string name, AssetPoolId pool, Action<Texture?> completed) =>
        new(GetMiscResURL(name), VersionOf(name, OTAResType.Misc), pool, completed);

    private void Fetch(Request request)
    {
        lastRequest = request;
        Await(request);
    }

    /// <summary>The answer comes inside this call when the pool has the picture, and not at all when it can't be had.</summary>
    private void Await(Request request)
    {
        awaited = request;
        if (request.IsManual)
            AssetPool.Instance.GetManualAsset(request.Url, request.Version, Take, request.Pool);
        else
            AssetPool.Instance.GetAsset(request.Url, request.Version, Take, request.Pool);

        void Take(Texture? picture)
        {
            if (ReferenceEquals(request, awaited))
            {
                request.IsAnswered = true;
                request.Completed(picture);
            }
            else if (ShowsWidget(request) && awaited != null && !ShowsWidget(awaited) && this.IsAlive())
            {
                // Its picture comes too late, but nobody else is going to show the widget that it hid.
                SetActive(true);
            }
        }
    }

    private bool ShowsWidget(Request request) => request.Completed == OnLoadResComplete_misc_enable;

    private void StopWaiting() => awaited = null;

    /// <summary>What to do with the picture of a request; one that hides the widget now shows it again itself.</summary>
    private Action<Texture?> MiscCompletion(bool hides)
    {
        if (!hides)
            return OnLoadResComplete_misc;
        SetActive(false);
        return OnLoadResComplete_misc_enable;
    }

    private void OnLoadResComplete(Texture? picture) => TakeCard(picture, Material.Tinted);

    private void OnLoadResComplete_gray(Texture? picture) => TakeCard(picture, Material.Gray);

    private void OnLoadResCompleteFoil(Texture? picture)
    {
        if (Paint(picture))
            StartFoil();
        else if (picture != null)
            return;
        OnCardLoadComplete?.Invoke(picture);
    }

    private void OnLoadResComplete_misc(Texture? picture)
    {
        if (Paint(picture, keepsMaterial: !bRenewMaterial))
            MiscResLoadedCallback?.Invoke(picture);
    }

    private void OnLoadResComplete_misc_enable(Texture? picture)
    {
        if (!Paint(picture, keepsMaterial: !bRenewMaterial))
            return;
        SetActive(true);
        MiscResLoadedCallback?.Invoke(picture);
    }

    private void OnLoadBackgroundResComplete(Texture? picture)
    {
        if (string.Equals(picture?.Name, MainContainer.lastBGPath, StringComparison.OrdinalIgnoreCase))
            Paint(picture);
    }

    private void OnLoadCityEventResComplete(Texture? picture) => TakeCity(picture, Material.Tinted);

    private void OnLoadCityEventResComplete_gray(Texture? picture) => TakeCity(picture, Material.Gray);

    private void TakeCard(Texture? picture, string shader)
    {
        if (Paint(picture, shader) || picture == null)
            OnCardLoadComplete?.Invoke(picture);
    }

    private void TakeCity(Texture? picture, string shader)
    {
        TakeCard(picture, shader);
        if (picture != null && texture != null)
            CityEventResCallback?.Invoke(picture);
    }

    private void StartFoil()
    {
        if (delayFoilTimeMS == 0)
        {
            UpdateFoilCoverEffect();
            return;
        }

        var shown = awaited;
        FPSDisplay.SetTimeout(delayFoilTimeMS, () =>
        {
            if (ReferenceEquals(shown, awaited))
                UpdateFoilCoverEffect();
        });
    }

    /// <summary>Puts a picture on the widget. False without a picture or a widget.</summary>
    private bool Paint(Texture? picture, string shader = Material.Tinted, bool keepsMaterial = false)
    {
        if (picture == null || texture is not { } widget)
            return false;

        if (!keepsMaterial || widget.Material == null)
            widget.Material = Material.Find(shader);
        widget.Texture = picture;
        return true;
    }

    private sealed record Request(string Url, int Version, AssetPoolId Pool, Action<Texture?> Completed)
    {
        public bool IsManual { get; init; }

        public bool IsAnswered { get; set; }
    }
}
