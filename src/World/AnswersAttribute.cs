namespace Torvane;

/// <summary>Marks a static method of the local world that answers a request: it takes the request's record and gives the reply's.</summary>
/// <param name="code">A <see cref="ZelRequestType"/>, a <see cref="ClanRequestType"/>, a <see cref="ZRRequestType"/>, or the name of a request to the profile
/// service.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class AnswersAttribute(object code) : MarkAttribute
{
    public object Code => code;
}
