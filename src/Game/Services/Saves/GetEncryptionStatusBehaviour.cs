namespace Torvane;

/// <summary>Asks the game's service whether an account's stored games are encrypted.</summary>
public class GetEncryptionStatusBehaviour : Component
{
    const int Patience = 10;

    public void Request(string id, GetEncryptionStatusCompleteDelegage callback) =>
        RequestBehaviour.PostRequest(new GetEncryptionStatusRequest { id = id },
            reply => callback(reply.status == Reply.OK, reply.status == Reply.OK && reply.e), Patience);
}
