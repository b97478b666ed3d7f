using System.Globalization;
using System.Text;

namespace LocalServer.Tests;

/// <summary>Speaks to a server as the game does: named actions, common parameters, signed forms.</summary>
internal sealed class TestClient(string device, string signatureKey, Func<byte[], Task<byte[]?>> carry)
{
    private int requests;

    public string Uid { get; set; } = "";

    /// <summary>The uid as the server's own records have it.</summary>
    public int Number => int.Parse(Uid, CultureInfo.InvariantCulture);

    public string Token { get; set; } = "";

    public async Task<JsonObject> SignIn(params (string Name, object Value)[] parameters)
    {
        var reply = await Post("UserService.signin", parameters);
        if ((bool)reply["success"]!)
        {
            Uid = reply["uid"]!.ToString();
            Token = (string)reply["loginToken"]!;
        }

        return reply;
    }

    /// <summary>Does an action. The reply may be a refusal.</summary>
    public async Task<JsonObject> Post(string action, params (string Name, object Value)[] parameters) =>
        (JsonObject)JsonNode.Parse((await Send(Form(action, parameters)))!)!;

    /// <summary>Does an action and gives the code of its refusal, or 0 if it succeeds.</summary>
    public async Task<int> Code(string action, params (string Name, object Value)[] parameters) => (int)(await Post(action, parameters))["code"]!;

    /// <summary>Parameters written as "name=value&amp;name=value", as tables of cases have them.</summary>
    public static (string Name, object Value)[] Pairs(string form) =>
        [.. form.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('=', 2)).Select(pair => (pair[0], (object)pair[1]))];

    public Task<byte[]?> Send(string form) => carry(Encoding.UTF8.GetBytes(Sign(form)));

    public string Form(string action, params (string Name, object Value)[] parameters)
    {
        requests++;
        IEnumerable<(string Name, object Value)> fields =
        [
            ("action", action), .. parameters, ("uid", Uid), ("mobileId", device), ("loginToken", Token),
            ("reqNo", requests),
        ];
        return string.Join('&', fields.Select(f => $"{f.Name}={Uri.EscapeDataString(Convert.ToString(f.Value, CultureInfo.InvariantCulture)!)}"));
    }

    public string Sign(string form) => $"{form}&timeSeq={FormSignature.Sign(Encoding.UTF8.GetBytes(form), signatureKey)}";
}
