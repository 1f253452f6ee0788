namespace Torvane;

/// <summary>The home screen.</summary>
[StandIn]
public partial class HomeController : Singleton<HomeController>;
