-- The game runs this at each start and calls the three tables below by name. Every script beside this file comes along in
-- the same download: require("Mends") is Mends.lua. What scripts can do is in docs/scripts.md.

local mends = require("Mends")

LuaMain = {}

function LuaMain.Release() end

function LuaMain.LuaCallHandler(msg, param) end

function LuaMain.MvcNotificationHandler(name, body, type)
    mends.hear(name, body)
end

function LuaMain.ApplicationQuit() end

-- A view object that names a script gets a table of its own with the script's functions.
function LuaMain.LuaCreateInstance(id, path)
    local instance = {}
    for name, value in pairs(require(path)) do
        instance[name] = value
    end
    return instance
end

DServerConnection = {}

function DServerConnection.OnResponseSuccessed(text) end

function DServerConnection.OnResponseFailed() end

ModuleContextManager = {}

function ModuleContextManager.HideModule() end

function ModuleContextManager.ShowView() end

function ModuleContextManager.ReturnFromModule(previous) end

function ModuleContextManager.PopupModule() end

mends.begin()
