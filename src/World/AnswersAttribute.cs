namespace Torvane;

/// <summary>Marks a static method of the local world that answers a request: it takes the request's record and gives the reply's.</summary>
/// <param name="code">A value of one of the enumerations of requests, or the name of a request to the profile service.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class AnswersAttribute(object code) : MarkAttribute
{
    public object Code => code;
}
