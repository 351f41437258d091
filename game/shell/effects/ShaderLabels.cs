namespace SPC;

/// <summary>What is changed: the look of a picture, or only the colour that it is drawn with.</summary>
public enum SourceEditType { Material = 0, MeshFilter = 1, SkinnedMesh = 2, TrailRender = 3 }

public enum ShaderUVLabelType { None = 0, _MainTex = 1, _BumpMap = 2, _DecalTex = 3, _ParallaxMap = 4, _Illum = 5, _MaskTex = 6 }

public enum ShaderUVAnimeType { Scroll = 0, Atlus = 1 }

public enum ShaderUVLabelAddType { Constant = 0, Curve = 1 }

/// <summary>A look has one colour, whichever of them is named.</summary>
public enum ShaderColorLabelType { None = 0, _Color = 1, _TintColor = 2, _SpecColor = 3, _Emission = 4, _IllumColor = 5 }

public enum ShaderParamLabelType { None = 0, _Cutoff = 1, _Shininess = 2, _Parallax = 3, _HeatForce = 4, _Strength = 5 }

public enum ShaderParamAddType { Constant = 0, Curve = 1 }

public enum ShaderParamColorAnimeType { Clamp = 0, Loop = 1, PingPong = 2 }
