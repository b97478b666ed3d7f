using System.Net;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace LocalServer.Network;

/// <summary>
/// The connections that clients hold open. One more than there is room for ends the one that has asked for nothing for the longest
/// time, among those of the machine that holds most; a machine has room for some only. Clients open a new one with their next request.
/// </summary>
internal sealed class Guests(int most, int mostOfMachine)
{
    private readonly Lock held = new();

    /// <summary>Whoever asked last is last.</summary>
    private readonly LinkedList<ConnectionContext> waiting = [];

    public ConnectionDelegate Admit(ConnectionDelegate serve) => async connection =>
    {
        var place = new LinkedListNode<ConnectionContext>(connection);
        connection.Features.Set(place);
        Enter(place);
        try
        {
            await serve(connection).ConfigureAwait(false);
        }
        finally
        {
            lock (held)
                place.List?.Remove(place);
        }
    };

    public void Hear(HttpContext http)
    {
        lock (held)
        {
            if (http.Features.Get<LinkedListNode<ConnectionContext>>() is not { List: not null } place)
                return;
            waiting.Remove(place);
            waiting.AddLast(place);
        }
    }

    private static string? MachineOf(ConnectionContext connection) => (connection.RemoteEndPoint as IPEndPoint)?.Address.ToString();

    private void Enter(LinkedListNode<ConnectionContext> place)
    {
        ConnectionContext? idle = null;
        lock (held)
        {
            var own = waiting.Where(connection => MachineOf(connection) == MachineOf(place.Value)).ToList();
            if (own.Count >= mostOfMachine)
                idle = own[0];
            else if (waiting.Count >= most)
                idle = waiting.GroupBy(MachineOf).MaxBy(machine => machine.Count())!.First();
            if (idle != null)
                waiting.Remove(idle);

            waiting.AddLast(place);
        }

        idle?.Abort();
    }
}
