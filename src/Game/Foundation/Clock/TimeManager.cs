/*
 * Reads the time from a network time server and keeps the last reading. InitializeTime moves the
 * work off the main thread and lets Ask try one server at a time. Ask passes the base64 reply of
 * GetNtpData to ParseNtpData and stores the result in UtcNow. Until an attempt succeeds, UtcNow
 * holds the default DateTime, so wait for the callback and check its flag.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;

namespace Torvane;

/// <summary>Asks public time servers over their own protocol.</summary>
public static class TimeManager
{
    const int Port = 123, PacketLength = 48, SecondsAt = 40, TimeLimit = 3000;
    const byte ClientOfVersion3 = 27;

    /// <summary>Asked in this order, until one answers.</summary>
    public static readonly string[] Servers = ["pool.ntp.org", "time.nist.gov"];

    static readonly DateTime start = new(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The time last read; it does not run on.</summary>
    public static DateTime UtcNow { get; private set; }

    public static DateTime Now => UtcNow.ToLocalTime();

    /// <summary>Calls back on the main thread, with whether a server has answered.</summary>
    public static void InitializeTime(Action<bool> callback)
    {
        Log.Info("Initializing Time");
        Task.Run(() =>
        {
            var found = Servers.Any(Ask);
            MainThread.Post(() => callback?.Invoke(found));
        });
    }

    public static string GetNtpData(string server)
    {
        Log.Info("Getting time from: " + server);
        var packet = new byte[PacketLength];
        packet[0] = ClientOfVersion3;
        // UDP does not report a lost packet: without this limit, in milliseconds, Receive could
        // block for good.
        using var socket = new UdpClient { Client = { ReceiveTimeout = TimeLimit } };
        socket.Connect(server, Port);
        socket.Send(packet);
        IPEndPoint from = null;
        return Convert.ToBase64String(socket.Receive(ref from));
    }

    /// <summary>
    /// Four big-endian bytes from offset 40 count the seconds since 1900 began: 86400 gives 2
    /// January 1900. A reply under 44 bytes throws a kind of ArgumentException, which Ask counts as
    /// a failure.
    /// </summary>
    public static DateTime ParseNtpData(string ntpData) =>
        start.AddSeconds(BinaryPrimitives.ReadUInt32BigEndian(Convert.FromBase64String(ntpData).AsSpan(SecondsAt)));

    static bool Ask(string server)
    {
        try
        {
            UtcNow = ParseNtpData(GetNtpData(server));
            Log.Info($"Got time from {server}: {UtcNow:u}, now: {Now:u}");
            return true;
        }
        catch (Exception exception) when (exception is SocketException or ArgumentException)
        {
            Log.Warn($"Failed to retrieve time from {server}: {exception.Message}");
            return false;
        }
    }
}
