namespace Game.Asleep.Extras;

/// <summary>What the classes of App could do besides.</summary>
public static class AppExtras
{
    extension(ApplicationVO)
    {
        public static string GetGameID() => ApplicationVO.serverSelected switch
        {
            "Prod" => "137",
            "Delta" => "1309",
            _ => "1057",
        };
    }

    extension(NotificationType)
    {
        public static bool IsSendRequest(INotification? notification) => notification?.Type == NotificationType.SEND_REQUEST;

        public static T? GetNotificationBody<T>(INotification? notification) => notification?.Body is T body ? body : default;
    }

    extension(MainContainer)
    {
        public static void CloseCastleStory() => (MainContainer.GetViewByName(ApplicationFacade.MODULE_CASTLE_STORY) as CastleStory)?.Close();
    }

    extension(MainContainer container)
    {
        /// <summary>The same as the static one.</summary>
        public void disableTouch(bool disable) => MainContainer.DisableTouch(disable);
    }

    extension(BaseVO reply)
    {
        /// <summary>No record takes over anything of a newer one.</summary>
        public void mergeDataFrom(object newer)
        {
        }
    }

    extension(ConfirmationVO confirmation)
    {
        /// <summary>Shows the text of a key.</summary>
        public ConfirmationVO SetLocalizationString(string newKey) => confirmation.SetInnerString(DataStr.getString(newKey));
    }
}
