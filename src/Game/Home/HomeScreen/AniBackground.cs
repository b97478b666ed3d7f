namespace Game.Home.HomeScreen;

/// <summary>The moving scene behind the home screen: the clan's own, or a theme that the server names.</summary>
public sealed class AniBackground : Component
{
    private const string SecretaryTag = "secrectary_clan";
    private const string PictureTag = "city_bg_clan";
    private const string HeroTag = "home_hero";
    private const string MoonTag = "home_moon";

    /// <summary>Smaller devices go without particles.</summary>
    private const long ParticlesAboveMegabytes = 400;

    private const float InFrontOfTutorial = -1;

    /// <summary>On narrower screens the scene moves left by a part of what is missing, or the moon would stand behind buttons.</summary>
    private const float NarrowShift = 0.235f;

    /// <summary>The hero and the sky move further, for the events' column comes nearer.</summary>
    private const float NarrowHeroShift = 0.14f;
    private const float NarrowMoonShift = 0.1625f;

    private static readonly Vector3 OutOfSight = new(1000, 1000, 1000);

    public static AniBackground? _instance;

    /// <summary>The scene is copied in here.</summary>
    public ViewObject goAniRoot = null!;

    private ViewObject? go_secrectary;
    private Vector3 pos_secretary;
    private bool showsSecretary = true;
    private Picture? bgRender;
    private AniBgVO? aniBgVO;
    private string prefabName = "";

    private static AniBackground? Instance => _instance.OrNone();

    /// <summary>Shows the scene of a clan.</summary>
    public static void SetBackground(int clan) => Instance?.Load(null, clan == ClanType.VALMOOR ? "Prefabs/Valmoor" : "Prefabs/Zidar");

    /// <summary>Shows a theme.</summary>
    public static void SetBackground(AniBgVO entry) => Instance?.Load(entry, entry.prefabPath);

    public static void Show(bool isShown)
    {
        if (Instance is not { } background)
            return;
        background.SetActive(isShown);
        background._showBg(isShown);
    }

    /// <summary>Moves the scene away and back without stopping it.</summary>
    public static void Hidden(bool isHidden)
    {
        if (Instance is { } background)
            background.goAniRoot.LocalPosition = isHidden ? OutOfSight : Vector3.Zero;
    }

    /// <summary>The secretary's figure, in this scene and those that follow.</summary>
    public static void ShowSecretary(bool isShown)
    {
        if (Instance is not { } background)
            return;
        background.showsSecretary = isShown;
        if (background.go_secrectary.IsAlive())
            background.go_secrectary.Active = isShown;
    }

    /// <summary>Brings the secretary before the tutorial's layer, or back to her place.</summary>
    public static void ChangeSecretaryLayer(bool top)
    {
        if (Instance is { go_secrectary: { } figure } background && figure.IsAlive())
            figure.LocalPosition = figure.LocalPosition with { Z = top ? InFrontOfTutorial : background.pos_secretary.Z };
    }

    /// <summary>The card that stands for the player, on the road before the castle.</summary>
    public static void ShowHero()
    {
        if (Instance is { } background && PlayerInfoProxy.GetPlayerInfo()?.leaderCard is { } leader)
            FindTagged(background.goAniRoot, HeroTag)?.Get<OTA_Texture>()?.SetMiscRes(
                FormattableString.Invariant($"hero_{leader.imgID}"), needActive: true);
    }

    protected override void Created() => _instance = this;

    private void Load(AniBgVO? theme, string? path)
    {
        if (Resources.Template(path ?? "") is not { } template)
        {
            Log.Error($"There is no home scene \"{path}\"");
            return;
        }

        aniBgVO = theme;
        _SetBackground(path!, template);
        _showBg(true);
    }

    /// <summary>A scene that is there already stays.</summary>
    private void _SetBackground(string path, ViewObject template)
    {
        if (goAniRoot.Children.Count > 0 && path == prefabName)
            return;
        ReleaseChild();
        prefabName = path;
        var scene = template.Copy(goAniRoot);
        int missing = Math.Min(0, Screen.Width - Screen.UsualWidth);
        scene.LocalPosition = new Vector3(missing * NarrowShift, 0, 0);
        MoveAside(HeroTag, NarrowHeroShift);
        MoveAside(MoonTag, NarrowMoonShift);
        go_secrectary = FindTagged(scene, SecretaryTag);
        pos_secretary = go_secrectary?.LocalPosition ?? Vector3.Zero;
        if (go_secrectary != null)
            go_secrectary.Active = showsSecretary;
        bgRender = FindTagged(scene, PictureTag)?.Get<Picture>();
        DisableParticles();
        ShowHero();

        void MoveAside(string tag, float part)
        {
            if (FindTagged(scene, tag) is { } thing)
                thing.LocalPosition += new Vector3(missing * part, 0, 0);
        }
    }

    private void _showBg(bool isShown)
    {
        if (!bgRender.IsAlive())
            return;
        if (isShown)
        {
            bgRender.Material = Material.Find(Material.Tinted);
            bgRender.Texture = GetBgTexture();
            return;
        }

        bgRender.Texture?.Unload();
        bgRender.Texture = null;
        bgRender.Material = null;
    }

    private Texture? GetBgTexture() => Resources.Texture(aniBgVO?.bgPath ?? TextureManager.Instance.GetCityBgPath());

    private void DisableParticles()
    {
        bool isOn = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20 > ParticlesAboveMegabytes;
        foreach (var particles in goAniRoot.GetAll<Particles>(hiddenToo: true))
            particles.SetActive(isOn);
    }

    private void ReleaseChild()
    {
        foreach (var child in goAniRoot.Children.ToArray())
            child.DestroyNow();
    }

    // The background may be hidden while its scene changes, so the world's search by tag won't do.
    private static ViewObject? FindTagged(ViewObject place, string tag) =>
        place.Tag == tag ? place : place.Children.Select(child => FindTagged(child, tag)).FirstOrDefault(found => found != null);

    /// <summary>A theme: its scene, and the picture at the back of it.</summary>
    public sealed class AniBgVO
    {
        public string? prefabPath;
        public string? bgPath;
    }
}
