namespace Torvane;

/// <summary>What the matrix board exchanges.</summary>
[StandIn]
public partial class MatrixExchangeConfig : WKRemoteScriptableObject<MatrixExchangeConfig>
{
}
