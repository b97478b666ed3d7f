using System.Globalization;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Game.Asleep.Extras;

/// <summary>What the classes of Base could do besides.</summary>
public static class BaseExtras
{
    extension(Utils)
    {
        /// <summary>A time zone's offset with its sign.</summary>
        public static string tzString(int n) => n >= 0 ? FormattableString.Invariant($"+{n}") : FormattableString.Invariant($"{n}");

        /// <summary>The same instant without a mark of its zone.</summary>
        public static DateTime fromUnixTime_UTC(long d) => DateTime.SpecifyKind(Utils.FromUnixTime(d), DateTimeKind.Unspecified);

        public static int ToUnixTime(DateTime date) =>
            (int)Math.Round((date - DateTime.UnixEpoch).TotalSeconds, MidpointRounding.ToEven);

        /// <summary>Whether an instant lies in the present day, as the server counts days.</summary>
        public static bool IsInToday(long unixTime) => Utils.FromUnixTime(unixTime).Date == Clock.UtcNow.UtcDateTime.Date;

        public static string[] intArrayToStrArr(int[] int_array) => Array.ConvertAll(int_array, Utils.IntToString);

        /// <summary>Cuts a text that is longer than <paramref name="n"/> and says so with three dots.</summary>
        public static string? dotString(string? str, int n) => str?.Length > n ? str[..n] + "..." : str;

        public static string GetMd5Hash(MD5 md5Hash, string input) =>
            Convert.ToHexStringLower(md5Hash.ComputeHash(Encoding.UTF8.GetBytes(input)));

        public static string DecompressToStr(byte[] gzip, int length) => Encoding.UTF8.GetString(Utils.Decompress(gzip, length));

        /// <summary>Where the game keeps its own files.</summary>
        public static string GetMobileDeviceDocumentsPath() => DataFolder.Path + "/Documents/";

        /// <summary>A built-in JSON text as a record; a new one when there is none.</summary>
        public static T GetLocalData<T>(string filePath) where T : class, new() =>
            Resources.Text(filePath) is { } text && Json.Read<T>(text) is { } data ? data : new T();

        /// <summary>A click on the button calls a method of the target.</summary>
        public static void BindButtonClickEvent(ViewObject btn, string fn, ViewObject target)
        {
            var message = btn.Add<ButtonMessage>();
            message.Target = target;
            message.Method = fn;
        }

        /// <summary>Puts an object and the active widgets below it into a layer.</summary>
        public static void SetLayerRecursively(ViewObject go, int layer)
        {
            go.Layer = layer;
            foreach (var widget in go.GetAll<Widget>())
                widget.Object.Layer = layer;
        }

        /// <summary>Lets a panel's window reach to the screen's lower edge; its upper edge stays.</summary>
        public static void InitPanelClipRangeByScreenHeight(Panel panel)
        {
            var clip = panel.ClipRange;
            float top = clip.Y + clip.W / 2;
            float height = -Screen.Height - top;
            panel.ClipRange = new Vector4(clip.X, top + height / 2, clip.Z, Math.Abs(height));
        }

        public static void clearAllChild(ViewObject t) => t.DestroyChildren();

        /// <summary>Names of an object and some of its parents, the uppermost first.</summary>
        public static string DumpNodePath(ViewObject? t, int maxLevel = 10)
        {
            var names = new List<string>();
            for (; t != null && names.Count < maxLevel; t = t.Parent)
                names.Insert(0, t.Name);
            return string.Join("-->", names);
        }
    }

    extension(ZUtil)
    {
        /// <summary>Whole seconds since 1970 in UTC.</summary>
        public static long getUTCTime() => Clock.UtcNow.ToUnixTimeSeconds();

        /// <summary>The seconds of a time such as "01:02:03"; each part counts 60 times the next one.</summary>
        public static int ParseTime(string str)
        {
            int seconds = 0;
            foreach (string part in str.Split(':'))
                seconds = (seconds * 60) + int.Parse(part, CultureInfo.InvariantCulture);
            return seconds;
        }

        public static bool isTrue(object? obj) => obj is true;

        public static bool isFalse(object? obj) => obj is false;

        /// <summary>The folder some levels up, or null when the folder doesn't exist.</summary>
        public static string? getParentDir(string dir, int lv = 1)
        {
            if (!Directory.Exists(dir))
                return null;
            var folder = new DirectoryInfo(dir);
            for (int i = 0; i < lv; i++)
                folder = folder?.Parent;
            return folder?.FullName;
        }

        /// <summary>Alpha, red, green and blue in one number, from the highest bits down.</summary>
        public static uint Color2Uint(Color c) => (uint)c.ToSkia();

        /// <summary>Their number and the bytes themselves, for logs. A negative length means all from the offset on.</summary>
        public static string Hex2Str(byte[]? b, int offset = 0, int len = -1)
        {
            if (b == null)
                return "null";
            int count = len < 0 ? b.Length - offset : len;
            return $"{count} Bytes: {ZUtil.ToHexString(b, offset, count, 1)}";
        }

        public static bool ISFlagTrue(byte b, int i) => (b & (1 << i)) != 0;

        /// <summary>
        /// Fills a text up with blanks so that columns of a log stand below each other; long texts end on a multiple of <paramref name="fix"/>.
        /// </summary>
        public static string FormatStringWithSubLength(string str, bool preAdd = false, int max = 13, int fix = 4)
        {
            int missing = str.Length <= max ? max - str.Length : (fix - (str.Length % fix)) % fix;
            int width = str.Length + missing + 1;
            return preAdd ? str.PadLeft(width) : str.PadRight(width);
        }

        /// <summary>One part of a divided text; the last for a negative number.</summary>
        public static string GetSubString(string src, int idx = -1, char div = '/')
        {
            string[] parts = src.Split(div);
            return idx < 0 ? parts[^1] : parts[idx];
        }

        /// <summary>Puts tabs in place of "{TAB}", and several of them in place of "{TAB2}" to "{TAB5}".</summary>
        public static string FixStringWithTab(string str, string tab = "\t")
        {
            str = str.Replace("{TAB}", tab);
            for (int count = 2; count <= 5; count++)
                str = str.Replace($"{{TAB{count}}}", string.Concat(Enumerable.Repeat(tab, count)));
            return str;
        }
    }

    extension(ZPlatform)
    {
        /// <summary>The operating system's name without its version.</summary>
        public static string GetOSSystem()
        {
            string system = RuntimeInformation.OSDescription;
            string last = ZUtil.GetSubString(system, div: ' ');
            return last == "" ? system : system.Replace(last, "");
        }

        public static int dip2px(float dp) => (int)((ZPlatform.density * dp) + 0.5f);

        public static int px2dip(float px) => (int)((px / ZPlatform.density) + 0.5);

        public static bool OtherAudioIsPlaying() => false;

        public static void ClearBadgeNumber() { }

        /// <summary>How much of the screen's edge the device's frame covers.</summary>
        public static float GetSafeAreaInset() => 0;
    }

    extension(OSversion version)
    {
        public float floatValue() => version.verA + (version.verB / 10f) + (version.verC / 100f);

        /// <summary>Whether this is the given version or a later one.</summary>
        public bool isLaterThan(int va, int vb = 0, int vc = 0) => (version.verA, version.verB, version.verC).CompareTo((va, vb, vc)) >= 0;

        public string ToVersionString() => $"{version.verA}.{version.verB}.{version.verC}";
    }

    extension(ZDebug)
    {
        /// <summary>Writes the time of day before the text.</summary>
        public static void LogTime(string format, params object?[] args)
        {
            if (ZDebug.EnableDebugZenfold)
                Engine.Diagnostics.Log.Info($"{Clock.Now.TimeOfDay}  <> {ZString.FormatStr(format, args)}");
        }
    }
}
