namespace Torvane;
