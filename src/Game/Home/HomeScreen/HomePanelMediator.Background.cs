namespace Game.Home.HomeScreen;

// What lies behind the home screen: a moving scene, or a downloaded picture.
public partial class HomePanelMediator
{
    private const string AnimatedTheme = "aniBG";

    private static AniBgConfigs? themes;

    /// <summary>Shows the scene of the player's clan.</summary>
    public static void ShowBackgroundAni() => ShowAnimated(player => AniBackground.SetBackground(player.clan));

    public static void HideBackgroundAni()
    {
        MainContainer.SetCameraClearFlags(ClearKind.Color);
        AniBackground.Show(false);
    }

    /// <summary>"aniBG_2" and the like are moving scenes, all others pictures of that name.</summary>
    public static void UpdateMainTheme(string bgName)
    {
        if (!bgName.StartsWith(AnimatedTheme, StringComparison.Ordinal))
        {
            AniBackground.Show(false);
            MainContainer.SetOTABackground(bgName);
            return;
        }

        themes ??= Json.Read<AniBgConfigs>(Resources.Text("Configs/AniBgConfig") ?? "{}");
        // The name comes from the server, which may know more scenes than this client.
        if (themes?.root?.ElementAtOrDefault(GetAniBgIndex(bgName)) is { } theme)
            ShowAnimated(_ => AniBackground.SetBackground(theme));
        else
            ShowBackgroundAni();
    }

    /// <summary>The number behind the "_" of a theme's name; 0 without one.</summary>
    public static int GetAniBgIndex(string? bgName) => bgName?.Split('_') is [_, var number] && Utils.NumberOf(number) is { } index ? index : 0;

    private static void ShowAnimated(Action<PlayerInfo> setScene)
    {
        if (Player is not { } player)
            return;
        MainContainer.SetCameraClearFlags(ClearKind.Nothing);
        MainContainer.SetBackground();
        AniBackground.Hidden(true);
        AniBackground.Show(true);
        setScene(player);
        AniBackground.ChangeSecretaryLayer(!TutorialState.IsFirstStageOver);
        AniBackground.Hidden(false);
    }

    public sealed class AniBgConfigs
    {
        public List<AniBackground.AniBgVO?>? root;
    }
}
