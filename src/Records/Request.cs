namespace Torvane;

/// <summary>What a service is asked; its answer is a <typeparamref name="Res"/>.</summary>
public interface IRequest<out Res> where Res : Reply;

/// <summary>What a service answers. A new one says that nobody has answered yet, so an answer without a status counts as none.</summary>
public abstract class Reply
{
    public const int OK = 0, NO_ANSWER = int.MinValue;

    public int status = NO_ANSWER;

    /// <summary>A message for the player, or in square brackets the key of one.</summary>
    public string _m;
}

/// <summary>A request to the game's main service.</summary>
public abstract class BaseRequest(ZelRequestType type)
{
    public ZelRequestType type = type;
}

public abstract class BaseRequest<Res>(ZelRequestType type) : BaseRequest(type), IRequest<Res> where Res : BaseResponse;

public class BaseResponse : Reply;

/// <summary>A request to the service of clans, mails and survival rooms.</summary>
public abstract class ClanBaseRequest(ClanRequestType type)
{
    public ClanRequestType type = type;
}

public abstract class ClanBaseRequest<Res>(ClanRequestType type) : ClanBaseRequest(type), IRequest<Res> where Res : ClanBaseResponse;

public class ClanBaseResponse : Reply;

/// <summary>A request to the service that keeps the profiles. It speaks JSON, and its requests have names.</summary>
public abstract class BaseLogRequest(string cmd)
{
    public string cmd = cmd;
}

public abstract class BaseLogRequest<Res>(string cmd) : BaseLogRequest(cmd), IRequest<Res> where Res : BaseLogResponse;

public class BaseLogResponse : Reply
{
    public int v;
}

/// <summary>A request to the service that hears of installs and how the game is played.</summary>
public abstract class ZRBaseRequest(ZRRequestType type)
{
    public ZRRequestType type = type;
}

public abstract class ZRBaseRequest<Res>(ZRRequestType type) : ZRBaseRequest(type), IRequest<Res> where Res : ZRBaseResponse;

public class ZRBaseResponse : Reply;

// Which request it is: all that whoever answers reads at first.

public class ZelRequestCode
{
    public ZelRequestType type;
}

public class ClanRequestCode
{
    public ClanRequestType type;
}

public class ZRRequestCode
{
    public ZRRequestType type;
}

public class LogRequestCode
{
    public string cmd;
}
